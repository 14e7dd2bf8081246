namespace Quenvell.Game;

/// <summary>Finds the places of buildings that exist only once, for missions that lead there.</summary>
public sealed class StructurePlaces(StructureManager structures, StructureSitesSO sites, PlayerManager player, GameECSViewsManager views)
{
    /// <summary>Distance from the middle of a site to the player in front of the building, as a share of the site's radius.</summary>
    internal const float Before = 0.7f;

    /// <summary>Radius of the building itself, as a share of the site's radius.</summary>
    private const float Built = 0.55f;

    /// <summary>Returns null unless the site waits for resources.</summary>
    public MissionPlace? FindSite(StructureTypeEnum structure) =>
        structures.GetDataFromSave(structure) is { IsBuilt: false } site && Find(structure) is { } place ? place with { Site = site } : null;

    /// <summary>Returns null until the building is finished.</summary>
    public MissionPlace? FindBuilding(StructureTypeEnum structure) => structures.IsStructureBuilt(structure) ? Find(structure) : null;

    /// <summary>Whether the player is at a building, or at a site that waits for resources.</summary>
    public bool IsPlayerAtAny => player.GetPlayerPosition() is { } place && RoomAt(views.CurrentLayerType, place) < 0;

    /// <summary>Returns the distance to the nearest building or site. Negative inside of one.</summary>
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
