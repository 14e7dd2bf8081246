namespace Quenvell.UI;

/// <summary>A billboard over a building of the quantum layers, as soon as that is built.</summary>
public abstract class StructureBillboardDiegetic : BillboardDiegetic
{
    private StructureManager _structures = null!;
    private StructureSitesSO _sites = null!;

    public StructureTypeEnum Structure { get; set; }

    public void Init(StructureManager structures, StructureSitesSO sites) => (_structures, _sites) = (structures, sites);

    protected override Vector3? FindPlace(string uid) => _structures.IsStructureBuilt(Structure) ? _sites.Sites[Structure].Position : null;
}
