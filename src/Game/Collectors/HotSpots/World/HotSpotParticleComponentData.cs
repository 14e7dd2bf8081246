namespace Quenvell.Game.ECS;

/// <summary>The field to which a particle belongs. The particle keeps this component when something takes it.</summary>
/// <param name="MovementSpeed">The speed with which the particle started. Fast ones are pushed back more strongly.</param>
public readonly record struct HotSpotParticleComponentData(
    string OwnerUID, Vector2Int HotSpotTilePosition, Vector3 HotSpotWorldPosition, HotSpotFieldTypeEnum HotSpotFieldType, float HotSpotRadius,
    float MovementSpeed);
