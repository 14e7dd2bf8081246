namespace Quenvell.Game;

/// <summary>All civilizations, in the order in which they were founded.</summary>
public abstract class CivilizationSavableObject(SaveManager saveManager)
    : SavableList<CivilizationData>(saveManager, SaveFileEnum.Civilization, SaveKeysEnum.CivilizationManager)
{
    [SaveField] private List<CivilizationData> _civilizationDataList = [];

    protected override List<CivilizationData> Elements => _civilizationDataList;

    protected override string IdOf(CivilizationData element) => element.UID;
}
