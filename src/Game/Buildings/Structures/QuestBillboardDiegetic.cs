namespace Quenvell.UI;

/// <summary>Offers what a building of the quests has in store to who stands at it. There is nothing to offer on its site.</summary>
public sealed class QuestBillboardDiegetic : BillboardDiegetic
{
    private StructureMediator _structures = null!;

    public StructureTypeEnum Structure { get; set; }

    /// <summary>From the building's place on the ground.</summary>
    public Vector3 Above { get; set; }

    public void Init(StructureMediator structures) => _structures = structures;

    protected override Vector3? FindPlace(string uid) =>
        _structures.GetDataFromSaveByEnum(Structure) is { IsBuilt: true } building ? building.WorldPosition + Above : null;
}
