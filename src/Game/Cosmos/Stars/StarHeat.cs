namespace Quenvell.Game;

/// <summary>Tells when the player is so close to a burning star that its heat hurts them.</summary>
public sealed class StarHeat(StarConfigurationsSO kinds, SpaceMediator space, PlayerManager player, SignalBus signalBus) : ITickable
{
    /// <summary>Distance from the surface of the star within which its heat hurts.</summary>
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

    private StarData? FindNear() =>
        space.ShownStar is { } star && player.GetPlayerPosition() is { } place && IsHot(star, place) ? star : null;

    private bool IsHot(StarData star, Vector3 place) =>
        (place - star.StarPosition).Flat().Length() < kinds.Stars[star.StarType].Radius + Reach;
}
