namespace Quenvell.UI;

/// <summary>
/// Decides when the sign over a travel button is shown in space. Players can read it on arrival, and then fly about without it. It returns once they rest. It
/// stays while they should fly home.
/// </summary>
internal sealed class JourneyReminder(GameECSViewsManager views, PlayerFlight flight, GameTime time)
{
    private const double SecondsToRead = 7, SecondsOfRest = 25;

    private string _journey = "";
    private double _readUntil;
    private double _restsFrom;

    public bool IsDue(in WayGoal goal)
    {
        if (!views.IsInSpace || goal.IsStop)
        {
            _journey = "";
            return true;
        }

        if (goal.Text != _journey) (_journey, _readUntil) = (goal.Text, time.Elapsed + SecondsToRead);
        if (flight.IsMoving) _restsFrom = time.Elapsed;
        return time.Elapsed < _readUntil || time.Elapsed - _restsFrom > SecondsOfRest;
    }
}
