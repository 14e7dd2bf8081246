namespace Quenvell.Game;

/// <summary>Tells when the player is so close to a burning star that its heat hurts them.</summary>
public sealed class StarHeat(StarConfigurationsSO kinds, SpaceMediator space, PlayerManager player, SignalBus signalBus) : ITickable
{
    /// <summary>Distance from the surface of the star within which its heat hurts.</summary>
    private const float Reach = 30;

    /// <summary>Additional distance that the player keeps when they fly to the star, so that they don't cover it.</summary>
    private const float Distance = 45;

    /// <summary>Distance that the player keeps from what is left of a star, inside the orbit of its first planet.</summary>
    private const float BesideRemnant = 100;

    private StarData? _near;

    public void Tick()
    {
        var star = FindNear();
        if (star == _near) return;
        if (_near is { } left) signalBus.Fire(new StarDamageSignal(left.StarType, left.StarUID, GameEntityProximityDetectionActionTypeEnum.Exit));
        if (star is not null) signalBus.Fire(new StarDamageSignal(star.StarType, star.StarUID, GameEntityProximityDetectionActionTypeEnum.Enter));
        _near = star;
    }

    /// <summary>
    /// Returns where the player stops on the way to a place. At a star, its core or what is left of it this is beside it, and nobody is led into the heat of a burning star.
    /// </summary>
    public Vector3 FindRest(Vector3 goal)
    {
        if (space.ShownStar is not { } star || player.GetPlayerPosition() is not { } here) return goal;
        if (goal != star.StarPosition && (star.CurrentStarState > StarStateEnum.Life || !IsHot(star, goal))) return goal;
        var way = (here - star.StarPosition).Flat();
        var distance = star.CurrentStarState > StarStateEnum.StarCore ? BesideRemnant : kinds.Stars[star.StarType].Radius + Reach + Distance;
        return star.StarPosition + (way == Vector3.Zero ? CameraGround.Right : way.Direction()) * distance;
    }

    private StarData? FindNear() =>
        space.ShownStar is { } star && player.GetPlayerPosition() is { } place && IsHot(star, place) ? star : null;

    private bool IsHot(StarData star, Vector3 place) =>
        (place - star.StarPosition).Flat().Length() < kinds.Stars[star.StarType].Radius + Reach;
}
