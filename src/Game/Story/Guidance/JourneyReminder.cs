namespace Quenvell.UI;

/// <summary>
/// Decides when the sign over a travel button is shown in space. Players can read it on arrival, and then fly about without it. It returns once they rest. It
/// stays while they should fly home, and waits while they look at a new star.
/// </summary>
internal sealed class JourneyReminder(GameECSViewsManager views, PlayerFlight flight, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private const double SecondsToRead = 7, SecondsOfRest = 25, SecondsToLook = 15;

    private string _journey = "";
    private double _readUntil;
    private double _looksUntil;

    public void Initialize() => signalBus.Subscribe<StructureCreationSignal>(OnBuild, lifetime);

    public bool IsDue(in WayGoal goal)
    {
        if (!views.IsInSpace || goal.IsStop)
        {
            _journey = "";
            return true;
        }

        if (flight.IsMoving) _looksUntil = 0;
        if (time.Elapsed < _looksUntil)
        {
            _journey = "";
            return false;
        }

        if (goal.Text != _journey) (_journey, _readUntil) = (goal.Text, time.Elapsed + SecondsToRead);
        return time.Elapsed < _readUntil || flight.SecondsAtRest > SecondsOfRest;
    }

    private void OnBuild(StructureCreationSignal signal)
    {
        if (signal.StructureGroupType == StructureGroupTypeEnum.SuperNovaRemnant) _looksUntil = time.Elapsed + SecondsToLook;
    }
}
