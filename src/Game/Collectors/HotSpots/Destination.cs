namespace Quenvell.Game;

/// <summary>
/// Where the player is on his way to. He is led there until he has been there or at home, also when he stops on the way and another field is a little nearer.
/// </summary>
public sealed class Destination(GameECSViewsManager views, VisitedField visited, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private MissionIDTypeEnum _mission;
    private MissionPlace? _reached;

    public MissionPlace? Place { get; private set; }

    /// <summary>He has come to it, and doesn't only fly past.</summary>
    private bool IsReached => Place is { } place && place.Layer == views.CurrentLayerType && visited.Current?.Place == place.Position;

    public void Initialize() => signalBus.Subscribe<PlayerStorageUnloadSignal>(() => Place = null, lifetime);

    public void Choose(MissionPlace? place) => Place = place;

    /// <summary>Before the next one is looked for: what he has reached, or was led to for another mission, has no claim any more.</summary>
    public void ForgetOld(MissionIDTypeEnum mission)
    {
        if (mission != _mission) _reached = Place = null;
        else if (IsReached) _reached = Place;
        if (Place == _reached) Place = null;
        _mission = mission;
    }
}
