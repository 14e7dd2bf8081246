namespace Quenvell.Game;

/// <summary>Knows what the player can do so that a people settles.</summary>
public sealed class SettlingAdvice(
    CivilizationConditions conditions, UnmetPeoples unmet, PlanetManager planets, BlueprintMediator blueprints, ExperienceManager experience,
    ResourcesMediator wallet, ShortageAdvice shortages)
{
    /// <summary>The first step towards it; nothing when they would come at once.</summary>
    /// <param name="kind">The people.</param>
    /// <param name="planet">Where he wants to settle them.</param>
    public string Tell(CivilizationSO kind, PlanetData planet)
    {
        if (kind.IsLevelCondition && experience.CurrentPlayerLevel < kind.Level) return $"They will hear of you at level {kind.Level}";
        if (!conditions.Find(kind, planet).All(static condition => condition.IsMet))
        {
            return planets.GetDataFromSave().Find(other => unmet.WouldLiveOn(kind, other)) is { } better
                ? $"They would rather live on {planets.GetFullName(better)}"
                : $"Build {conditions.TellPlace(kind)}";
        }

        foreach (var (resource, amount) in kind.CivilizationElementDataArray[0].ResourcesUpgrade)
        {
            var missing = amount - wallet.ReturnResourceValue(resource);
            if (missing > 0) return TellSource(resource) ?? shortages.Tell(resource, missing).Places;
        }

        return "";
    }

    /// <summary>Of what machines make.</summary>
    private string? TellSource(ResourceTypeEnum resource)
    {
        if (blueprints.GetBlueprints().FirstOrDefault(blueprint => blueprint.MainProduct == resource) is not { } recipe) return null;
        if (!blueprints.IsBlueprintUnlocked(recipe.Type)) return $"Research {recipe.DisplayName} first";
        return recipe.IsIsotope ? $"Make {recipe.DisplayName} in the Hadron Collider" : $"Make {recipe.DisplayName} in the DirizoZud";
    }
}
