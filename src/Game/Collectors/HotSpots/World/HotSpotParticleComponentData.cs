namespace Quenvell.Game.ECS;

/// <summary>The field that a particle belongs to. It keeps it when somebody takes it.</summary>
/// <param name="OwnerUID">Of the hot spot.</param>
/// <param name="HotSpotWorldPosition">On the ground.</param>
public readonly record struct HotSpotParticleComponentData(
    string OwnerUID, Vector2Int HotSpotTilePosition, Vector3 HotSpotWorldPosition, HotSpotFieldTypeEnum HotSpotFieldType, float HotSpotRadius);
