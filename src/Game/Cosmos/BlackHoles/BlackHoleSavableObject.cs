namespace Quenvell.Game;

/// <summary>All black holes, in the order in which they formed. They are never removed.</summary>
public abstract class BlackHoleSavableObject(SaveManager saveManager)
    : SavableList<BlackHoleData>(saveManager, SaveFileEnum.BlackHole, SaveKeysEnum.BlackHoleManager)
{
    [SaveField] private List<BlackHoleData> _blackHoleDataList = [];

    protected override List<BlackHoleData> Elements => _blackHoleDataList;

    protected override string IdOf(BlackHoleData element) => element.UID;
}
