/*
 * Checks whether a civilization can live on a planet, and explains each condition in words. Find
 * yields a result for each condition switched on in the configuration, and AreMet reduces these to
 * a single answer. Nothing is stored, so each call compares with the current planet, star and
 * level.
 */
namespace Quenvell.Game;

/// <summary>Compares the conditions of a civilization with a planet, its star and the player's level.</summary>
public sealed class CivilizationConditions(PlanetsSO planets, StarMediator stars, ExperienceManager experience)
{
    /// <summary>
    /// Find is lazy, so this stops at the first unmet condition. A civilization without conditions
    /// fits any planet.
    /// </summary>
    public bool AreMet(CivilizationSO kind, PlanetData planet) => Find(kind, planet).All(static condition => condition.IsMet);

    /// <summary>Returns the conditions that this civilization has, whether they are met or not.</summary>
    public IEnumerable<CivilizationCondition> Find(CivilizationSO kind, PlanetData planet)
    {
        if (kind.IsLengthCondition)
        {
            // Orbits are stored from 0 but compared and shown from 1. Orbit 2 counts as 3, so it
            // meets a range from 3 to 5, whose ends both belong to it.
            var (from, to, orbit) = (kind.MinLengthFromSupernovaRemnant, kind.MaxLengthFromSupernovaRemnant, planet.Orbit + 1);
            yield return new(
                "Length Condition", from == to ? $"You need {from} | You have {orbit} " : $"You need from {from} to {to} | You have {orbit} ",
                from <= orbit && orbit <= to);
        }

        if (kind.IsRequiredSupernovaRemnantCondition)
        {
            // A planet whose star isn't found counts as having no remnant, so the condition is
            // still listed.
            var remnant = stars.GetDataFromSave(planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None;
            yield return Compare("Supernova remnant Condition", kind.SupernovaRemnantType, remnant);
        }

        if (kind.IsRequiredPlanetCondition)
        {
            // Names come from the planets' configuration here, not from the enum as in Compare.
            yield return new(
                "Planet Condition", $"You need {TitleOf(kind.PlanetType)} Planet | You have {TitleOf(planet.StructureType)} Planet",
                kind.PlanetType == planet.StructureType);
        }

        // The category is also stored from 0, while the wanted index counts from 1.
        if (kind.IsPlanetCategoryCondition) yield return Compare("Planet Category Condition", kind.CategoryIndex, planet.Category + 1);
        if (kind.IsPlanetGroupCondition) yield return Compare("Planet Group Condition", kind.PlanetGroupType, planet.PlanetGroupType);
        if (kind.IsLevelCondition)
        {
            var level = experience.CurrentPlayerLevel;
            yield return new("Player Level Condition", $"You need at least {kind.Level} | You have {level}", level >= kind.Level);
        }
    }

    private static CivilizationCondition Compare<T>(string title, T wanted, T found) where T : notnull =>
        new(title, $"You need {Name(wanted)} | You have {Name(found)}", wanted.Equals(found));

    private static string Name<T>(T value) => StringUtils.ToReadableFormatWithSpaces($"{value}");

    /// <summary>
    /// Null for a type without configuration, which leaves a gap in the text but doesn't affect the
    /// comparison.
    /// </summary>
    private string? TitleOf(StructureTypeEnum planet) => planets.Planets.GetValueOrDefault(planet)?.PlanetTitle;
}

/// <summary>A condition of a civilization, compared with a planet.</summary>
/// <param name="Description">What is needed, and what the player has.</param>
public sealed record CivilizationCondition(string Title, string Description, bool IsMet);
