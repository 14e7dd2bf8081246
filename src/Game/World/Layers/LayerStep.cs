namespace Quenvell.Game;

/// <summary>
/// The steps of building a layer, in the order in which they run. Everything after <see cref="Tiles"/> is left out until the player has learned to fly.
/// </summary>
public enum LayerStepPlace
{
    Layer,
    StructureRecords,

    Area,
    InitialSingularity,
    Structures,
    GravitonObjects,
    PlayerCharacter,

    Tiles,
    MagneticFields,
    GravityFields,
    FreeFlyingParticles,
    FieldParticles,
    TilesSpawned,
    FieldVisuals,
}

/// <summary>Describes a build of a whole layer, or only of the tiles that have come near.</summary>
public sealed record LayerBuild(LayerConfigurationSO Configuration, Vector2Int TilePosition, bool OnlyTiles);

public sealed record LayerStep(LayerStepPlace Place, SystemTypeEnum SystemType, ISystemParameters? Parameters);

/// <summary>Implemented by features that add steps to the build of a layer. They are asked for each build.</summary>
public interface ILayerSteps
{
    IEnumerable<LayerStep> StepsFor(LayerBuild build);
}
