namespace Quenvell.Game;

/// <summary>What others may ask about stars.</summary>
public sealed class StarMediator
{
    public Func<List<StarData>?>? StarDataListRequested { get; set; }

    public Func<string, StarData?>? StarDataRequested { get; set; }

    public Func<StarData?>? FirstStarDataRequested { get; set; }

    public Func<int, string?>? StarNameRequested { get; set; }

    public Func<Dictionary<StructureTypeEnum, StarConfigurationSO>?>? StarConfigurationsRequested { get; set; }

    public Func<Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO>?>? SupernovaRemnantConfigurationsRequested { get; set; }

    public Action<string, bool>? HandleStarsStatesAroundBlackHoleAfterUpgradeRequested { get; set; }

    /// <summary>The live list.</summary>
    public List<StarData>? GetDataFromSave() => StarDataListRequested?.Invoke();

    public StarData? GetDataFromSave(string uid) => StarDataRequested?.Invoke(uid);

    /// <summary>Its star belongs to the black hole.</summary>
    public bool IsAround(string blackHole, PlanetData planet) => GetDataFromSave(planet.ParentUID)?.BlackHoleUID == blackHole;

    public StarData? GetFirstStarData() => FirstStarDataRequested?.Invoke();

    public string? GetStarName(int index) => StarNameRequested?.Invoke(index);

    public Dictionary<StructureTypeEnum, StarConfigurationSO>? GetStarConfigurations() => StarConfigurationsRequested?.Invoke();

    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO>? GetSupernovaRemnantConfigurations() =>
        SupernovaRemnantConfigurationsRequested?.Invoke();

    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHoleUID, bool isTwoStepUpgrade) =>
        HandleStarsStatesAroundBlackHoleAfterUpgradeRequested?.Invoke(blackHoleUID, isTwoStepUpgrade);
}
