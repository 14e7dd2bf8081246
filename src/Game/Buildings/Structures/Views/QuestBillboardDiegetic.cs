namespace Quenvell.UI;

/// <summary>The billboard of a building of the quests. It doesn't open at a site.</summary>
public class QuestBillboardDiegetic : BillboardDiegetic
{
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StructureSitesSO _sites = null!;

    public StructureTypeEnum Structure { get; set; }

    /// <summary>Offset from the building's place on the ground.</summary>
    public Vector3 Above { get; set; }

    protected override void Created()
    {
        Kind = [_sites.Sites[Structure].GameEntityType];
        base.Created();
    }

    protected override Vector3? FindPlace(string uid) =>
        uid == $"{Structure}" && _structures.IsStructureBuilt(Structure) ? _sites.Sites[Structure].Position + Above : null;
}
