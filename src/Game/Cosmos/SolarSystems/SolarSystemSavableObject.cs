namespace Quenvell.Game;

/// <summary>The solar systems. Each has the id of its star.</summary>
public abstract class SolarSystemSavableObject(SaveManager saveManager)
    : SavableList<SolarSystemData>(saveManager, SaveFileEnum.Space, SaveKeysEnum.SolarSystemController)
{
    [SaveField] private List<SolarSystemData> _solarSystemDataList = [];

    protected override List<SolarSystemData> Elements => _solarSystemDataList;

    protected override string IdOf(SolarSystemData element) => element.UID;
}
