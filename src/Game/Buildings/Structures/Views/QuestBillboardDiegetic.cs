namespace Quenvell.UI;

/// <summary>Offers what a building of the quests has in store to who stands at it. There is nothing to offer on its site.</summary>
public class QuestBillboardDiegetic : BillboardDiegetic
{
    /// <summary>How much of the building is to be seen beside it, as a share of the site's radius.</summary>
    private const float Core = 0.5f;

    private StructureManager _structures = null!;
    private StructureSitesSO _sites = null!;

    public StructureTypeEnum Structure { get; set; }

    /// <summary>From the building's place on the ground.</summary>
    public Vector3 Above { get; set; }

    public override float RadiusInSight => Core * _sites.Sites[Structure].Radius;

    /// <summary>Of the building on the ground.</summary>
    protected Vector3 Place => _sites.Sites[Structure].Position;

    public void Init(StructureManager structures, StructureSitesSO sites) => (_structures, _sites) = (structures, sites);

    protected override void Created()
    {
        Kind = [_sites.Sites[Structure].GameEntityType];
        base.Created();
    }

    protected override Vector3? FindPlace(string uid) =>
        uid == $"{Structure}" && _structures.IsStructureBuilt(Structure) ? Place + Above : null;
}
