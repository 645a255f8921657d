/** The contact sheets of everything that the game draws as it runs. */
import "./creatures";
import "./plants";
import "./places";
import "./activityPlaces";
import "./people";
import "./drawings";
