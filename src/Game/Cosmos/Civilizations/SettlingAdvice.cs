namespace Quenvell.Game;

/// <summary>Finds out what the player can do so that a people settles.</summary>
public sealed class SettlingAdvice(
    CivilizationConditions conditions, UnmetPeoples unmet, PlanetManager planets, BlueprintMediator blueprints, Machines machines,
    ExperienceManager experience, ResourcesMediator wallet, ShortageAdvice shortages, WayToPlanet wayToPlanet, WayToMachine wayToMachine)
{
    /// <summary>Returns the first step. Its text is empty if the people would come at once.</summary>
    /// <param name="planet">The planet on which the player wants to settle them.</param>
    public SettlingStep Find(CivilizationSO kind, PlanetData planet)
    {
        if (kind.IsLevelCondition && experience.CurrentPlayerLevel < kind.Level) return new($"They will hear of you at level {kind.Level}");
        if (conditions.AreMet(kind, planet)) return FindGift(kind) ?? new("");
        if (unmet.FindHome(kind) is not { } better) return new($"Build {conditions.TellPlace(kind)}");
        var home = planets.GetFullName(better);
        return FindGift(kind) is { } gift
            ? gift with { Text = $"{gift.Text}. They would live on {home}" }
            : new($"They would rather live on {home}", () => wayToPlanet.Take(better));
    }

    /// <summary>Returns how the player gets a resource that machines make, or null for other resources.</summary>
    public SettlingStep? FindMaking(ResourceTypeEnum resource, int missing)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        var isKnown = blueprints.IsBlueprintUnlocked(recipe.Type);
        var machine = machines.FindFor(recipe, isKnown);
        if (machine.InProduction is not null) return new(machine.TellTime());
        var text = isKnown ? $"Make {recipe.DisplayName} in the {machine.Name}" : $"Research {recipe.DisplayName} first";
        return machine.IsFree ? new(text, () => wayToMachine.Take(machine, resource, missing)) : new(text);
    }

    /// <summary>Returns how the player gets the first thing that the people ask for and the player lacks, or null.</summary>
    private SettlingStep? FindGift(CivilizationSO kind)
    {
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind))
        {
            var missing = amount - wallet.ReturnResourceValue(resource);
            if (missing <= 0) continue;
            return FindMaking(resource, (int)Math.Ceiling(missing)) ?? new(shortages.TellOffer(resource) ?? shortages.TellInShort(resource, missing));
        }

        return null;
    }
}

/// <param name="Go">Takes the player to the place of this step. Null if there is no such place.</param>
public sealed record SettlingStep(string Text, Action? Go = null);
