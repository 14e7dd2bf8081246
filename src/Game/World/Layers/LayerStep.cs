namespace Quenvell.Game;

/// <summary>
/// The places of the steps that build a layer, in the order in which they run. What comes after <see cref="Tiles"/>
/// fills the tiles, and waits until the player has learned to fly.
/// </summary>
public enum LayerStepPlace
{
    View,
    Layer,
    Gravitons,
    PlayerStorage,
    StructureRecords,

    Area,
    InitialSingularity,
    Structures,
    GravitonObjects,
    GravitonVisuals,
    PlayerCharacter,

    Tiles,
    FieldRecords,
    MagneticFields,
    GravityFields,
    FreeFlyingParticles,
    FieldParticles,
    TilesSpawned,
    FieldVisuals,
}

/// <summary>What is built: a layer anew, or only the tiles that the player has come to.</summary>
public sealed record LayerBuild(LayerConfigurationSO Configuration, LayerTypeEnum PreviousLayerType, Vector2Int TilePosition, bool OnlyTiles);

/// <summary>One step in the building of a layer.</summary>
public sealed record LayerStep(LayerStepPlace Place, SystemTypeEnum SystemType, ISystemParameters? Parameters);

/// <summary>A feature that has a part in a layer. It is asked each time that one is built.</summary>
public interface ILayerSteps
{
    IEnumerable<LayerStep> StepsFor(LayerBuild build);
}
