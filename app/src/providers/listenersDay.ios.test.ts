// The same day on an iPhone.
import "./listenersDay.test";
