namespace Quenvell.Game.ECS;

/// <summary>Finds the buildings in the current layer.</summary>
public sealed class StructureEntities(World world)
{
    private readonly Query _structures = world.Query<StructureComponentData, Transform, ProximityCircle>();

    /// <summary>Returns <see cref="Entity.None"/> if neither the building nor its site is in the layer.</summary>
    public Entity Find(StructureTypeEnum structureType)
    {
        foreach (var (entity, structure) in _structures.Each<Entity, StructureComponentData>())
        {
            if (structure.StructureType == structureType) return entity;
        }

        return Entity.None;
    }

    /// <summary>Returns whether a player at this place has reached the building.</summary>
    public bool IsAt(StructureTypeEnum structureType, Vector3 place) =>
        Find(structureType) is var structure && world.TryGet<ProximityCircle>(structure, out var circle)
        && circle.Touches(world.Get<Transform>(structure), place);

    public bool TryGet(StructureTypeEnum structureType, out StructureComponentData structure) => world.TryGet(Find(structureType), out structure);
}
