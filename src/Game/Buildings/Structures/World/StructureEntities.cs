namespace Quenvell.Game.ECS;

/// <summary>Finds the buildings that stand in the layer.</summary>
public sealed class StructureEntities(World world)
{
    private readonly Query _structures = world.Query<StructureComponentData, Transform, ProximityCircle>();

    /// <summary>No entity if the building does not stand here, not even as a site.</summary>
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

    /// <summary>Whether a building takes up the place.</summary>
    public bool Cover(Vector3 place)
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

    /// <summary>Who is there has come to this building, wherever it opens for him.</summary>
    public bool IsAt(StructureTypeEnum structureType, Vector3 place) =>
        Find(structureType) is var structure && world.TryGet<ProximityCircle>(structure, out var circle)
        && circle.Touches(world.Get<Transform>(structure), place);

    public bool TryGet(StructureTypeEnum structureType, out StructureComponentData structure) => world.TryGet(Find(structureType), out structure);
}
