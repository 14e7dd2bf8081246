namespace Quenvell.Game;

/// <summary>All solar systems. Each goes by the UID of its star.</summary>
public abstract class SolarSystemSavableObject(SaveManager saveManager)
    : SavableList<SolarSystemData>(saveManager, SaveFileEnum.Space, SaveKeysEnum.SolarSystemController)
{
    [SaveField] private List<SolarSystemData> _solarSystemDataList = [];

    protected override List<SolarSystemData> Elements => _solarSystemDataList;

    protected override string IdOf(SolarSystemData element) => element.UID;
}
