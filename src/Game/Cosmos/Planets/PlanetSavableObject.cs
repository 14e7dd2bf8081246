namespace Quenvell.Game;

/// <summary>The planets and free orbits of all stars, in the order in which they were added.</summary>
public abstract class PlanetSavableObject(SaveManager saveManager) : SavableList<PlanetData>(saveManager, SaveFileEnum.Planets, SaveKeysEnum.PlanetManager)
{
    [SaveField] private List<PlanetData> _planetDataList = [];
    [SaveField] private int _currentPlanetNameIndex;

    /// <summary>Number of planets that were ever built.</summary>
    public int CurrentPlanetNameIndex => _currentPlanetNameIndex;

    protected override List<PlanetData> Elements => _planetDataList;

    protected override string IdOf(PlanetData element) => element.UID;

    protected void IncreaseCurrentPlanetNameIndex() => _currentPlanetNameIndex++;
}
