namespace Quenvell.Game;

/// <summary>
/// The place to which the player is being led. It stays the same until the player has been there or at home, even if they stop on the way and another field is
/// slightly nearer.
/// </summary>
public sealed class Destination(GameECSViewsManager views, VisitedField visited, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private MissionIDTypeEnum _mission;
    private MissionPlace? _reached;

    public MissionPlace? Place { get; private set; }

    /// <summary>Flying past the field doesn't count. The player must visit it.</summary>
    private bool IsReached => Place is { } place && place.Layer == views.CurrentLayerType && visited.Current?.Place == place.Position;

    public void Initialize() => signalBus.Subscribe<PlayerStorageUnloadSignal>(() => Place = null, lifetime);

    public void Choose(MissionPlace? place) => Place = place;

    /// <summary>Drops a destination that the player has reached, or that belongs to another mission. Called before the next destination is chosen.</summary>
    public void ForgetOld(MissionIDTypeEnum mission)
    {
        if (mission != _mission) _reached = Place = null;
        else if (IsReached) _reached = Place;
        if (Place == _reached) Place = null;
        _mission = mission;
    }
}
