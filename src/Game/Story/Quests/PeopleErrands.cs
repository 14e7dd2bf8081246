namespace Quenvell.Game;

/// <summary>
/// After the story the player is led to other peoples: to the station that finds out what one of them asks for, to the mixer that makes it, then
/// to the planet where they would live.
/// </summary>
public sealed class PeopleErrands(
    UnmetPeoples unmet, PlanetMediator planets, BlueprintManager blueprints, ResearchStationManager station, MixerManager mixer, ResourcesMediator wallet)
{
    /// <summary>The people that the errand is for, or else the first that could come; null when all are there.</summary>
    public CivilizationSO? Wanted => unmet.FindAll().FirstOrDefault(kind => FindFor(kind) is not null) ?? unmet.FindAll().FirstOrDefault();

    /// <summary>Where the next people is worked on. While nothing can be done for any of them, the first one's price has to come together.</summary>
    public MissionPlace FindPlace() => new(LayerTypeEnum.Space, default, Awaited: Find() is null ? Wanted?.CivilizationElementDataArray[0].ResourcesUpgrade : null);

    /// <summary>What can be done now, for whoever is the easiest to please. Null while the machines are at work.</summary>
    public MissionSO? Find()
    {
        foreach (var kind in unmet.FindAll()) if (FindFor(kind) is { } errand) return errand;
        return null;
    }

    private MissionSO? FindFor(CivilizationSO kind)
    {
        foreach (var (resource, amount) in kind.CivilizationElementDataArray[0].ResourcesUpgrade)
        {
            if (wallet.ReturnResourceValue(resource) >= amount) continue;
            if (blueprints.Blueprints.FirstOrDefault(blueprint => blueprint.MainProduct == resource) is not { } recipe) return null;
            var (verb, machine) = blueprints.IsBlueprintUnlocked(recipe.Type) ? ("Make", (BlueprintMachine)mixer) : ("Research", station);
            return machine.InProduction is null ? Errand(MissionTypeEnum.ResourceType, $"{verb} {recipe.DisplayName.ToLowerInvariant()}", resource) : null;
        }

        return planets.GetDataFromSave().Exists(planet => unmet.WouldLiveOn(kind, planet)) ? Errand(MissionTypeEnum.CreateCivilization, "") : Errand(MissionTypeEnum.OwnPlanets, "");
    }

    private static MissionSO Errand(MissionTypeEnum type, string title, ResourceTypeEnum resource = default) =>
        new() { MissionTypeEnum = type, MissionTitle = title, TargetMissionResourceType = resource };
}
