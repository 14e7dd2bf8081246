namespace Quenvell.Game;

/// <summary>All stars, in the order in which they were built.</summary>
public abstract class StarSavableObject(SaveManager saveManager) : SavableList<StarData>(saveManager, SaveFileEnum.Stars, SaveKeysEnum.StarManager)
{
    [SaveField] private List<StarData> _starDataList = [];
    [SaveField] private int _currentStarNameIndex;

    protected override List<StarData> Elements => _starDataList;

    public override void InitializeSave()
    {
        base.InitializeSave();
        _starDataList.RemoveAll(static star => star.StarType == StructureTypeEnum.None);
    }

    protected override string IdOf(StarData element) => element.StarUID;

    /// <summary>Returns the index for the next name and moves on to the one after it.</summary>
    protected int IncreaseCurrentStarNameIndex() => _currentStarNameIndex++;
}
