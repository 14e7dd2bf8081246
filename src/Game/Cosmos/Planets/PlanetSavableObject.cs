namespace Quenvell.Game;

/// <summary>The planets of all stars and the free places for more, in the order in which they came.</summary>
public abstract class PlanetSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Planets, SaveKeysEnum.PlanetManager)
{
    [SaveField] private List<PlanetData> _planetDataList = [];
    [SaveField] private int _currentPlanetNameIndex;

    /// <summary>How many planets were ever built.</summary>
    public int CurrentPlanetNameIndex => _currentPlanetNameIndex;

    public void InitializeSave()
    {
        LoadFields();
        _planetDataList.RemoveAll(static planet => string.IsNullOrEmpty(planet.UID));
    }

    /// <summary>The live list.</summary>
    public List<PlanetData> GetDataFromSave() => _planetDataList;

    public PlanetData? GetDataFromSave(string id) => _planetDataList.Find(id, static (planet, id) => planet.UID == id);

    public void AddElementToSave(PlanetData element)
    {
        _planetDataList.Add(element);
        SaveFields(forceImmediateWrite: true);
    }

    protected void IncreaseCurrentPlanetNameIndex() => _currentPlanetNameIndex++;
}
