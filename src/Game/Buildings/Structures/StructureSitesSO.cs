namespace Quenvell.Data;

/// <summary>The buildings that exist once each, in the order in which they are made.</summary>
public sealed class StructureSitesSO(IEnumerable<StructureSiteSO> sites)
{
    public OrderedDictionary<StructureTypeEnum, StructureSiteSO> Sites { get; } =
        new(sites.OrderBy(static site => site.Structure).Select(static site => KeyValuePair.Create(site.Structure, site)));
}
