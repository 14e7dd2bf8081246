namespace Quenvell.Game;

/// <summary>The order in which the steps run that build a view of space.</summary>
public enum SpaceStepPlace
{
    Area,
    Objects,
    ExplosionParticles,
    Planets,
    PlayerCharacter,
    InitialSingularity,
    Tiles,
}

/// <summary>Describes the view of space to build.</summary>
/// <param name="View">A sector or a solar system.</param>
/// <param name="UID">Id of the sector, or of the solar system and its star.</param>
/// <param name="TilePosition">Tile on which the player is.</param>
/// <param name="Star">The star of a solar system, or null for a sector.</param>
public sealed record SpaceBuild(SpaceViewTypeEnum View, string UID, Vector2Int TilePosition, StarData? Star = null);

/// <summary>A step that builds a part of a view.</summary>
public sealed record SpaceStep(SpaceStepPlace Place, SystemTypeEnum SystemType, ISystemParameters? Parameters);

/// <summary>A feature that adds steps to the views of space. Called each time a view is built.</summary>
public interface ISpaceSteps
{
    IEnumerable<SpaceStep> StepsFor(SpaceBuild build);
}

/// <summary>A feature with things in a view that notice the player. Called when a view is built, and again when a thing has changed.</summary>
public interface ISpaceObjects
{
    IEnumerable<SpaceObject> FindObjects(SpaceBuild build);
}
