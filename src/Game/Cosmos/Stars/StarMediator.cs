namespace Quenvell.Game;

/// <summary>What others may ask about stars.</summary>
public sealed class StarMediator(Lazy<StarManager> stars, StarConfigurationsSO kinds, SupernovaRemnantConfigurationsSO remnants)
{
    /// <inheritdoc cref="StarManager.NextStarName"/>
    public string NextStarName => stars.Value.NextStarName;

    /// <summary>The live list.</summary>
    public List<StarData> GetDataFromSave() => stars.Value.GetDataFromSave();

    public StarData? GetDataFromSave(string uid) => stars.Value.GetDataFromSave(uid);

    /// <summary>Its star belongs to the black hole.</summary>
    public bool IsAround(string blackHole, PlanetData planet) => GetDataFromSave(planet.ParentUID)?.BlackHoleUID == blackHole;

    public StarData? GetFirstStarData() => GetDataFromSave().FirstOrDefault();

    /// <summary>Those that have not ended yet, and those whose core waits for the player, which come first.</summary>
    public IEnumerable<StarData> FindUnderWay() => GetDataFromSave()
        .Where(static star => star.CurrentStarState is >= StarStateEnum.Build and <= StarStateEnum.StarCore)
        .OrderByDescending(static star => star.CurrentStarState == StarStateEnum.StarCore);

    public string GetStarName(int index) => stars.Value.GetStarName(index);

    public Dictionary<StructureTypeEnum, StarConfigurationSO> GetStarConfigurations() => kinds.Stars;

    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO> GetSupernovaRemnantConfigurations() => remnants.SupernovaRemnants;

    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHoleUID, bool isTwoStepUpgrade) =>
        stars.Value.HandleStarsStatesAroundBlackHoleAfterUpgrade(blackHoleUID, isTwoStepUpgrade);
}
