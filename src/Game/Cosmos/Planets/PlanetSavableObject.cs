namespace Quenvell.Game;

/// <summary>The planets of all stars and the free places for more, in the order in which they came.</summary>
public abstract class PlanetSavableObject(SaveManager saveManager) : SavableList<PlanetData>(saveManager, SaveFileEnum.Planets, SaveKeysEnum.PlanetManager)
{
    [SaveField] private List<PlanetData> _planetDataList = [];
    [SaveField] private int _currentPlanetNameIndex;

    /// <summary>How many planets were ever built.</summary>
    public int CurrentPlanetNameIndex => _currentPlanetNameIndex;

    protected override List<PlanetData> Elements => _planetDataList;

    protected override string IdOf(PlanetData element) => element.UID;

    protected void IncreaseCurrentPlanetNameIndex() => _currentPlanetNameIndex++;
}
