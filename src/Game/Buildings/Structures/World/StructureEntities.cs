namespace Quenvell.Game.ECS;

/// <summary>Finds the buildings in the current layer.</summary>
public sealed class StructureEntities(World world)
{
    private readonly Query _structures = world.Query<StructureComponentData, Transform, ProximityCircle>();

    /// <summary>Returns <see cref="Entity.None"/> if neither the building nor its site is in the layer.</summary>
    public Entity Find(StructureTypeEnum structureType)
    {
        foreach (var structures in _structures)
        {
            var found = structures.Span<StructureComponentData>();
            for (var i = 0; i < found.Length; i++)
            {
                if (found[i].StructureType == structureType) return structures.Entities[i];
            }
        }

        return Entity.None;
    }

    /// <summary>Returns whether a building or a site occupies the place.</summary>
    public bool IsAnyOver(Vector3 place)
    {
        foreach (var structures in _structures)
        {
            var places = structures.Span<Transform>();
            var circles = structures.Span<ProximityCircle>();
            for (var i = 0; i < places.Length; i++)
            {
                if (circles[i].Touches(places[i], place)) return true;
            }
        }

        return false;
    }

    /// <summary>Returns whether a player at this place has reached the building.</summary>
    public bool IsAt(StructureTypeEnum structureType, Vector3 place) =>
        Find(structureType) is var structure && world.TryGet<ProximityCircle>(structure, out var circle)
        && circle.Touches(world.Get<Transform>(structure), place);

    public bool TryGet(StructureTypeEnum structureType, out StructureComponentData structure) => world.TryGet(Find(structureType), out structure);
}
