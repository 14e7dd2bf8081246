namespace Quenvell.Game;

/// <summary>Finds out what the player can do so that a people settles.</summary>
public sealed class SettlingAdvice(
    CivilizationConditions conditions, UnmetPeoples unmet, HomelessPeoples homeless, PlanetManager planets, ExperienceManager experience,
    ResourcesMediator wallet, MakingAdvice making, ShortageAdvice shortages, WayToPlanet way)
{
    /// <summary>Returns the first step. Its text is empty if the people would come at once.</summary>
    /// <param name="planet">The planet on which the player wants to settle them.</param>
    public SettlingStep Find(CivilizationSO kind, PlanetData planet)
    {
        if (kind.IsLevelCondition && experience.CurrentPlayerLevel < kind.Level) return new($"They will hear of you at level {kind.Level}");
        if (conditions.AreMet(kind, planet)) return FindGift(kind) ?? new("");
        var forming = unmet.FindFormingHome(kind);
        if ((unmet.FindHome(kind) ?? forming) is not { } better)
        {
            var orbit = planets.GetDataFromSave().Find(place => place.IsSlot && homeless.HasRoom(kind, place));
            return new($"Build {conditions.TellPlace(kind)}", orbit is null ? null : () => way.Take(orbit));
        }

        var home = planets.GetFullName(better);
        return FindGift(kind) is { } gift
            ? gift with { Text = $"{gift.Text}. They would live on {home}" }
            : better == forming ? new(planets.WaitFor(better).Tell())
            : new($"They would rather live on {home}", () => way.Take(better));
    }

    /// <summary>Returns how the player gets the first thing that the people ask for and the player lacks, or null.</summary>
    private SettlingStep? FindGift(CivilizationSO kind)
    {
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind))
        {
            var missing = amount - wallet.ReturnResourceValue(resource);
            if (missing <= 0) continue;
            return making.Find(resource, (int)Math.Ceiling(missing), kind.Name)
                ?? new(shortages.TellOffer(resource) ?? shortages.TellInShort(resource, missing));
        }

        return null;
    }
}

/// <param name="Go">Takes the player to the place of this step. Null if there is no such place.</param>
/// <param name="IsClosed">Whether the player can't do anything for it until the story opens a building.</param>
/// <param name="IsWindow">Whether the step is only a window. Once the player closes it, they are back where they came from.</param>
public sealed record SettlingStep(string Text, Action? Go = null, bool IsClosed = false, bool IsWindow = false);
