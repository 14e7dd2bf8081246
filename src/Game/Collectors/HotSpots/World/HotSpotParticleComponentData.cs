namespace Quenvell.Game.ECS;

/// <summary>The field to which a particle belongs. The particle keeps this component when something takes it.</summary>
public readonly record struct HotSpotParticleComponentData(
    string OwnerUID, Vector2Int HotSpotTilePosition, Vector3 HotSpotWorldPosition, HotSpotFieldTypeEnum HotSpotFieldType, float HotSpotRadius);
