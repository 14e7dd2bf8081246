namespace Quenvell.Game;

/// <summary>
/// The place to which the player is being led. It stays the same until the player has been there or at home, even if they stop on the way and another field is
/// slightly nearer.
/// </summary>
public sealed class Destination(GameECSViewsManager views, VisitedField visited, PlayerManager player, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    /// <summary>A player who moves less than this between two looks rests.</summary>
    private const float Still = 1;

    private Vector3? _from;
    private MissionIDTypeEnum _mission;
    private MissionPlace? _reached;

    public MissionPlace? Place { get; private set; }

    /// <summary>The destination of a player who has rested since the last choice. Otherwise null.</summary>
    public MissionPlace? Settled => player.GetPlayerPosition() is { } here && _from is { } from && Vector3.Distance(here, from) < Still ? Place : null;

    /// <summary>Flying past the field doesn't count. The player must visit it.</summary>
    private bool IsReached => Place is { } place && place.Layer == views.CurrentLayerType && visited.Current?.Place == place.Position;

    public void Initialize() => signalBus.Subscribe<PlayerStorageUnloadSignal>(() => Place = null, lifetime);

    public void Choose(MissionPlace? place) => (Place, _from) = (place, player.GetPlayerPosition());

    /// <summary>Drops a destination that the player has reached, or that belongs to another mission. Called before the next destination is chosen.</summary>
    public void ForgetOld(MissionIDTypeEnum mission)
    {
        if (mission != _mission) _reached = Place = null;
        else if (IsReached) _reached = Place;
        if (Place == _reached) Place = null;
        _mission = mission;
    }
}
