namespace Quenvell.Game;

/// <summary>
/// Gathers what the player has asked for: flies from particle to particle around a star until none is left, or from field to field until the storage is full.
/// Ends when the player steers or presses anything.
/// </summary>
public sealed class GatheringFlight(
    GuidedWay way, StarExplosionParticles dust, PlayerStorageManager storage, StoryMilestones milestones, PlayerFreedom freedom, CameraModel camera,
    UIManager ui, IHost host, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>Speed between fields, as a share of full speed. So players who steer gather half as much again.</summary>
    private const float PaceOverFields = 0.5f;

    private Vector3? _goal;
    private long _begunIn;
    private bool _hasToldOfSteering;

    public void Initialize() => camera.WhenPlayerMoves(Stop, lifetime);

    public void Begin(Vector3 place)
    {
        camera.InvokeFly(place, pace: dust.FindNearest() is null ? PaceOverFields : 1);
        (_goal, _begunIn) = (place, time.Tick);
    }

    public void Tick()
    {
        if (_goal is not { } last) return;
        if (time.Tick != _begunIn && IsAnythingPressed())
        {
            Stop();
            return;
        }

        if (camera.InvokeFlightGoal() is not null || !freedom.CanGo) return;
        if (FindNext() is not { } next) End();
        else if (next != last) Begin(next); // What is at the end of a flight is collected in one of the next ticks.
    }

    private Vector3? FindNext() => dust.FindNearest() ?? (storage.FreeSpace > 0 && way.Goal is { IsGathered: true } goal ? goal.Place : null);

    private bool IsAnythingPressed() => host.FindEvent(static input =>
        input is { Kind: InputEventKind.KeyDown, Again: false } or { Kind: InputEventKind.PointerDown }) is not null;

    private void Stop() => _goal = null;

    /// <summary>In the beginning, the player learns after their first lap that flying themselves is worth it.</summary>
    private void End()
    {
        Stop();
        if (_hasToldOfSteering || milestones.KnowsAtoms || !storage.IsNearlyFull || ui.GetUIReference(UITypeEnum.QuestButton) is not Widget button) return;
        _hasToldOfSteering = true;
        signalBus.Fire(new NoteSignal("Steer yourself, and you gather half as much again", button));
    }
}
