namespace Quenvell.Game;

/// <summary>Where the buildings that exist once stand, for missions that lead to them.</summary>
public sealed class StructurePlaces(StructureManager structures, StructureSitesSO sites)
{
    /// <summary>Of a site: where the player stands before its building, from the middle.</summary>
    internal const float Before = 0.7f;

    /// <summary>Of a site that the building itself takes up.</summary>
    private const float Built = 0.55f;

    /// <summary>Null unless it waits for resources.</summary>
    public MissionPlace? FindSite(StructureTypeEnum structure) => structures.IsStructureUnlocked(structure) ? Find(structure) : null;

    /// <summary>Null until it stands.</summary>
    public MissionPlace? FindBuilding(StructureTypeEnum structure) => structures.IsStructureBuilt(structure) ? Find(structure) : null;

    /// <summary>A site that waits for resources, or a building, takes up this place.</summary>
    public bool IsAnyAt(LayerTypeEnum layer, Vector3 place) => RoomAt(layer, place) < 0;

    /// <summary>How far it is from a place to the nearest of them.</summary>
    public float RoomAt(LayerTypeEnum layer, Vector3 place)
    {
        var room = float.PositiveInfinity;
        foreach (var (structure, site) in sites.Sites)
        {
            if (site.LayerType == layer && (structures.IsStructureUnlocked(structure) || structures.IsStructureBuilt(structure)))
                room = Math.Min(room, Vector3.Distance(site.Position, place with { Y = site.Position.Y }) - site.Radius);
        }

        return room;
    }

    private MissionPlace? Find(StructureTypeEnum structure) =>
        sites.Sites.TryGetValue(structure, out var site)
            ? new MissionPlace(site.LayerType, site.Position, Radius: Built * site.Radius)
            {
                Rest = site.Position - Before * site.Radius * CameraGround.Ahead,
            }
            : null;
}
