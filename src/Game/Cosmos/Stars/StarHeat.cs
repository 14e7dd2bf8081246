namespace Quenvell.Game;

/// <summary>Tells when the player is so close to a burning star that its heat hurts them.</summary>
public sealed class StarHeat(
    StarConfigurationsSO kinds, SpaceMediator space, PlanetMediator planets, PlayerManager player, SignalBus signalBus)
    : ITickable
{
    /// <summary>Distance from the surface of the star within which its heat hurts.</summary>
    private const float Reach = 30;

    /// <summary>Additional distance that the player keeps when they fly to the star, so that they don't cover it.</summary>
    private const float Distance = 45;

    /// <summary>Distance that the player keeps from what is left of a star, inside the orbit of its first planet.</summary>
    private const float BesideRemnant = 100;

    /// <summary>At this distance the player would cover what is left of a star, so a click there means the star.</summary>
    private const float OnRemnant = 50;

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
    /// Returns where the player stops on the way to a place. At a star, its core or what is left of it this is beside it, and nobody is led into the heat of a
    /// burning star.
    /// </summary>
    public Vector3 FindRest(Vector3 goal)
    {
        if (space.ShownStar is not { } star || player.GetPlayerPosition() is not { } here) return goal;
        if (star.CurrentStarState > StarStateEnum.StarCore) return FindRestAtRemnant(star, goal, here);
        if (goal != star.StarPosition && (star.CurrentStarState > StarStateEnum.Life || !IsHot(star, goal))) return goal;
        return StandBeside(star, here - star.StarPosition, kinds.Stars[star.StarType].Radius + Reach + Distance);
    }

    private static Vector3 StandBeside(StarData star, Vector3 way, float distance) =>
        star.StarPosition + (way.Flat() is var flat && flat == Vector3.Zero ? CameraGround.Right : flat.Direction()) * distance;

    /// <summary>The innermost planet would take along a player who stopped between it and the star, so they stop on the other side.</summary>
    private Vector3 FindRestAtRemnant(StarData star, Vector3 goal, Vector3 here)
    {
        if ((goal - star.StarPosition).Flat().Length() > OnRemnant) return goal;
        var first = planets.GetDataFromSave().Where(planet => planet.ParentUID == star.StarUID).MinBy(static planet => planet.Orbit);
        var way = first is not null && planets.FindPlace(first.UID) is { } place ? star.StarPosition - place : here - star.StarPosition;
        return StandBeside(star, way, BesideRemnant);
    }

    private StarData? FindNear() =>
        space.ShownStar is { } star && player.GetPlayerPosition() is { } place && IsHot(star, place) ? star : null;

    private bool IsHot(StarData star, Vector3 place) =>
        (place - star.StarPosition).Flat().Length() < kinds.Stars[star.StarType].Radius + Reach;
}
