// The same tests as on an iPhone.
import "./listenersDay.test";
