namespace Quenvell.Game;

/// <summary>Where the buildings that exist once stand, for missions that lead to them.</summary>
public sealed class StructurePlaces(StructureManager structures, StructureSitesSO sites)
{
    /// <summary>Null unless it waits for resources.</summary>
    public MissionPlace? FindSite(StructureTypeEnum structure) => structures.IsStructureUnlocked(structure) ? Find(structure) : null;

    /// <summary>Null until it stands.</summary>
    public MissionPlace? FindBuilding(StructureTypeEnum structure) => structures.IsStructureBuilt(structure) ? Find(structure) : null;

    private MissionPlace? Find(StructureTypeEnum structure) => sites.Sites.TryGetValue(structure, out var site) ? new MissionPlace(site.LayerType, site.Position) : null;
}
