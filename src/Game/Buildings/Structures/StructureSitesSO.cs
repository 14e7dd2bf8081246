namespace Quenvell.Data;

/// <summary>All buildings that exist only once, ordered by their type.</summary>
public sealed class StructureSitesSO(IEnumerable<StructureSiteSO> sites)
{
    public OrderedDictionary<StructureTypeEnum, StructureSiteSO> Sites { get; } =
        new(sites.OrderBy(static site => site.Structure).Select(static site => KeyValuePair.Create(site.Structure, site)));
}
