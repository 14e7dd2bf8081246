namespace Quenvell.Game;

/// <summary>The places of the steps that build a view of space, in the order in which they run.</summary>
public enum SpaceStepPlace
{
    Records,
    Area,
    Objects,
    ExplosionParticles,
    Stars,
    StarVisuals,
    Remnants,
    BlackHoles,
    Planets,
    PlanetVisuals,
    Orbits,
    Civilizations,
    CivilizationVisuals,
    PlayerCharacter,
    InitialSingularity,
    Tiles,
}

/// <summary>The view that is built.</summary>
/// <param name="View">A sector or a solar system.</param>
/// <param name="UID">Of the sector, or of the system and its star.</param>
/// <param name="TilePosition">Where the player is.</param>
/// <param name="Star">In a solar system, its star as it is now.</param>
public sealed record SpaceBuild(SpaceViewTypeEnum View, string UID, Vector2Int TilePosition, StarData? Star = null);

/// <summary>One step in the building of a view.</summary>
public sealed record SpaceStep(SpaceStepPlace Place, SystemTypeEnum SystemType, ISystemParameters? Parameters);

/// <summary>A feature that has a part in the views of space. It is asked each time that one is built.</summary>
public interface ISpaceSteps
{
    IEnumerable<SpaceStep> StepsFor(SpaceBuild build);
}

/// <summary>
/// A feature with things that stand in a view and notice the player. It is asked when a view is built, and again when something there has changed.
/// </summary>
public interface ISpaceObjects
{
    IEnumerable<SpaceObject> FindObjects(SpaceBuild build);
}
