namespace Quenvell.Game;

/// <summary>What a civilization wants of a planet, its star and the player, and whether it is so.</summary>
public sealed class CivilizationConditions(PlanetsSO planets, StarMediator stars, ExperienceManager experience)
{
    /// <summary>Only what this kind cares about.</summary>
    public IEnumerable<CivilizationCondition> Find(CivilizationSO kind, PlanetData planet)
    {
        var (orbit, category) = (planet.Orbit + 1, planet.Category + 1);
        if (kind.IsLengthCondition)
        {
            var (from, to) = (kind.MinLengthFromSupernovaRemnant, kind.MaxLengthFromSupernovaRemnant);
            yield return new(
                "Length Condition, in orbits", from == to ? $"You need {from} | You have {orbit} " : $"You need from {from} to {to} | You have {orbit} ",
                from <= orbit && orbit <= to);
        }

        if (kind.IsRequiredSupernovaRemnantCondition)
        {
            var remnant = stars.GetDataFromSave(planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None;
            yield return Compare("Supernova remnant Condition", kind.SupernovaRemnantType, remnant);
        }

        if (kind.IsRequiredPlanetCondition)
        {
            yield return new(
                "Planet Condition", $"You need {TitleOf(kind.PlanetType)} Planet | You have {TitleOf(planet.StructureType)} Planet",
                kind.PlanetType == planet.StructureType);
        }

        if (kind.IsPlanetCategoryCondition)
        {
            var (wanted, found) = (SizeOf(planet.StructureType, kind.CategoryIndex), SizeOf(planet.StructureType, category));
            yield return new("Planet Category Condition", $"You need {wanted} | You have {found}", kind.CategoryIndex == category);
        }

        if (kind.IsPlanetGroupCondition) yield return Compare("Planet Group Condition", kind.PlanetGroupType, planet.PlanetGroupType);
        if (kind.IsLevelCondition)
        {
            var level = experience.CurrentPlayerLevel;
            yield return new("Player Level Condition", $"You need at least {kind.Level} | You have {level}", level >= kind.Level);
        }
    }

    /// <summary>Where this kind would live, as "a water planet".</summary>
    public string TellPlace(CivilizationSO kind)
    {
        var planet = kind.IsRequiredPlanetCondition ? $"the planet {TitleOf(kind.PlanetType)}"
            : kind.IsPlanetGroupCondition ? $"a {Name(kind.PlanetGroupType).Replace("Planet ", "", StringComparison.Ordinal).ToLowerInvariant()} planet"
            : kind.IsPlanetCategoryCondition ? (kind.CategoryIndex == 1 ? "a small planet" : "a large planet")
            : "any planet";
        var (from, to) = (kind.MinLengthFromSupernovaRemnant, kind.MaxLengthFromSupernovaRemnant);
        if (kind.IsLengthCondition) planet += from == to ? $" on orbit {from}" : $" on orbits {from} to {to}";
        return kind.IsRequiredSupernovaRemnantCondition ? $"{planet} of a {Name(kind.SupernovaRemnantType).ToLowerInvariant()}" : planet;
    }

    private static CivilizationCondition Compare<T>(string title, T wanted, T found) where T : notnull =>
        new(title, $"You need {Name(wanted)} | You have {Name(found)}", wanted.Equals(found));

    private static string Name<T>(T value) => StringUtils.ToReadableFormatWithSpaces($"{value}");

    /// <summary>As in the window where the planet is designed.</summary>
    private string SizeOf(StructureTypeEnum planet, int category) =>
        planets.Planets.GetValueOrDefault(planet)?.PlanetElementData.ElementAtOrDefault(category - 1)?.CategoryName ?? $"{category}";

    private string? TitleOf(StructureTypeEnum planet) => planets.Planets.GetValueOrDefault(planet)?.PlanetTitle;
}

/// <summary>One wish of a civilization.</summary>
public sealed record CivilizationCondition(string Title, string Description, bool IsMet);
