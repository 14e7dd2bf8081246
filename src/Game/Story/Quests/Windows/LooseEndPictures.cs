using static Quenvell.Models.Enums.GameManagerSavableFlagKeysEnum;

namespace Quenvell.UI;

/// <summary>Knows what comes next of a loose end as something to look at: a world, a black hole or an atom.</summary>
public sealed class LooseEndPictures(LooseEndProgress progress, PeopleErrands peoples, UnmetPeoples unmet, CivilizationsSO kinds, PlanetManager planets)
{
    /// <returns>Null for what has no such picture.</returns>
    public Promise? Find(LooseEnd end) => end.IsDone ? null : end.Paid switch
    {
        WasPaidForPeoples when peoples.Wanted is { } guest && unmet.FindHome(guest) is { } home =>
            Show(PromiseKindEnum.People) with { Planet = home, People = kinds.Civilizations.First(kind => kind.Value == guest).Key },
        WasPaidForMetropolises when progress.FindNextMetropolis() is { } town =>
            Show(PromiseKindEnum.Town) with { Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = 1 },
        WasPaidForBlackHoles => Show(PromiseKindEnum.BlackHole),
        WasPaidForIsotopes => Show(PromiseKindEnum.Recipe) with { Resource = progress.FindSecrets(isIsotope: true).First().MainProduct },
        WasPaidForBlueprints => Show(PromiseKindEnum.Recipe) with { Resource = progress.FindSecrets(isIsotope: false).First().MainProduct },
        _ => null,
    };

    private static Promise Show(PromiseKindEnum kind) => new(kind, "", "");
}
