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

    public string GetStarName(int index) => stars.Value.GetStarName(index);

    public Dictionary<StructureTypeEnum, StarConfigurationSO> GetStarConfigurations() => kinds.Stars;

    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO> GetSupernovaRemnantConfigurations() => remnants.SupernovaRemnants;

    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHoleUID, bool isTwoStepUpgrade) =>
        stars.Value.HandleStarsStatesAroundBlackHoleAfterUpgrade(blackHoleUID, isTwoStepUpgrade);
}
