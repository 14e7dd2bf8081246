namespace Quenvell.Game;

/// <summary>Says when the player is so near to a burning star that it hurts him. From farther away he can watch it in peace.</summary>
public sealed class StarHeat(StarConfigurationsSO kinds, SolarSystemController systems, PlayerManager player, SignalBus signalBus) : ITickable
{
    /// <summary>From the surface of the star.</summary>
    private const float Reach = 30;

    private StarData? _near;

    public void Tick()
    {
        var star = FindNear();
        if (star == _near) return;
        if (_near is { } left) signalBus.Fire(new StarDamageSignal(left.StarType, left.StarUID, GameEntityProximityDetectionActionTypeEnum.Exit));
        if (star is not null) signalBus.Fire(new StarDamageSignal(star.StarType, star.StarUID, GameEntityProximityDetectionActionTypeEnum.Enter));
        _near = star;
    }

    private StarData? FindNear()
    {
        if (systems.ShownStar is not { } star || player.GetPlayerPosition() is not { } place) return null;
        return (place - star.StarPosition) with { Y = 0 } is var way && way.Length() < kinds.Stars[star.StarType].Radius + Reach ? star : null;
    }
}
