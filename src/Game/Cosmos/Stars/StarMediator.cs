/*
 * Lets other classes reach the stars, their names and the settings of stars and remnants without
 * depending on StarManager. It keeps no state: each call goes to StarManager or to one of the two
 * settings objects.
 */
namespace Quenvell.Game;

public sealed class StarMediator(StarManager stars, StarConfigurationsSO kinds, SupernovaRemnantConfigurationsSO remnants)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<StarData> GetDataFromSave() => stars.GetDataFromSave();

    public StarData? GetDataFromSave(string uid) => stars.GetDataFromSave(uid);

    /// <summary>Whether the planet's star belongs to the black hole.</summary>
    public bool IsAround(string blackHole, PlanetData planet) => GetDataFromSave(planet.ParentUID)?.BlackHoleUID == blackHole;

    public StarData? GetFirstStarData() => GetDataFromSave().FirstOrDefault();

    public string GetStarName(int index) => stars.GetStarName(index);

    /// <summary>
    /// Returns the dictionary of the settings itself, so a change to it would reach all its
    /// readers.
    /// </summary>
    public Dictionary<StructureTypeEnum, StarConfigurationSO> GetStarConfigurations() => kinds.Stars;

    public Dictionary<StructureTypeEnum, SupernovaRemnantConfigurationSO> GetSupernovaRemnantConfigurations() => remnants.SupernovaRemnants;

    /// <summary>
    /// Unlike the lookups, this changes and saves stars, and fires signals.
    /// </summary>
    public void HandleStarsStatesAroundBlackHoleAfterUpgrade(string blackHoleUID, bool isTwoStepUpgrade) =>
        stars.HandleStarsStatesAroundBlackHoleAfterUpgrade(blackHoleUID, isTwoStepUpgrade);
}
