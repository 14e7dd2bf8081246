namespace Quenvell.Game;

/// <summary>Compares the conditions of a civilization with a planet, its star and the player's level.</summary>
public sealed class CivilizationConditions(PlanetsSO planets, StarMediator stars, ExperienceManager experience)
{
    /// <summary>Whether all conditions are met. Many planets are checked, so this creates no texts.</summary>
    public bool AreMet(CivilizationSO kind, PlanetData planet) => IsPlanetMet(kind, planet) && IsLevelMet(kind);

    /// <summary>Whether the planet and its star meet the conditions. The player's level doesn't count.</summary>
    public bool IsPlanetMet(CivilizationSO kind, PlanetData planet) =>
        IsOrbitMet(kind, planet) && IsRemnantMet(kind, planet) && IsTypeMet(kind, planet) && IsSizeMet(kind, planet) && IsGroupMet(kind, planet);

    public bool IsLevelMet(CivilizationSO kind) => !kind.IsLevelCondition || experience.CurrentPlayerLevel >= kind.Level;

    /// <summary>Returns the conditions that this civilization has, whether they are met or not.</summary>
    public IEnumerable<CivilizationCondition> Find(CivilizationSO kind, PlanetData planet)
    {
        var (orbit, category) = (planet.Orbit + 1, planet.Category + 1);
        if (kind.IsLengthCondition)
        {
            var (from, to) = (kind.MinLengthFromSupernovaRemnant, kind.MaxLengthFromSupernovaRemnant);
            yield return new(
                "Length Condition", from == to ? $"You need {from} | You have {orbit} " : $"You need from {from} to {to} | You have {orbit} ",
                IsOrbitMet(kind, planet), "ring", from == to ? $"Orbit {from}" : $"Orbits {from}-{to}");
        }

        if (kind.IsRequiredSupernovaRemnantCondition)
        {
            yield return Compare(
                "Supernova remnant Condition", kind.SupernovaRemnantType, RemnantOf(planet), IsRemnantMet(kind, planet), "star",
                Name(kind.SupernovaRemnantType));
        }

        if (kind.IsRequiredPlanetCondition)
        {
            yield return new(
                "Planet Condition", $"You need {TitleOf(kind.PlanetType)} Planet | You have {TitleOf(planet.StructureType)} Planet",
                IsTypeMet(kind, planet), "planet", TitleOf(kind.PlanetType) ?? "");
        }

        if (kind.IsPlanetCategoryCondition)
        {
            var wanted = SizeOf(planet.StructureType, kind.CategoryIndex);
            var found = SizeOf(planet.StructureType, category);
            yield return new(
                "Planet Category Condition", $"You need {wanted} | You have {found}", IsSizeMet(kind, planet), "target", TellSize(kind.CategoryIndex));
        }

        if (kind.IsPlanetGroupCondition)
        {
            yield return Compare(
                "Planet Group Condition", kind.PlanetGroupType, planet.PlanetGroupType, IsGroupMet(kind, planet), "planet", TellGroup(kind.PlanetGroupType));
        }

        if (kind.IsLevelCondition)
        {
            var level = experience.CurrentPlayerLevel;
            yield return new(
                "Player Level Condition", $"You need at least {kind.Level} | You have {level}", IsLevelMet(kind), "person", $"Level {kind.Level}");
        }
    }

    /// <summary>Describes where this civilization would live, as in "a water planet" or "any planet of a neutron star".</summary>
    public string TellPlace(CivilizationSO kind) =>
        TellSite(kind) is { Length: > 0 } site ? $"{TellPlanet(kind)} {(kind.IsLengthCondition ? "on" : "of")} {site}" : TellPlanet(kind);

    /// <summary>Describes the planet on which this civilization would live, as in "a water planet", but not where the planet must be.</summary>
    public string TellPlanet(CivilizationSO kind)
    {
        var name = NamePlanet(kind);
        return kind.IsRequiredPlanetCondition ? $"the planet {name}"
            : kind.IsPlanetGroupCondition || kind.IsPlanetCategoryCondition ? StringUtils.WithArticle(name.ToLowerInvariant())
            : name.ToLowerInvariant();
    }

    /// <summary>Names the kind of planet that this civilization wants, in about two words.</summary>
    public string NamePlanet(CivilizationSO kind) =>
        kind.IsRequiredPlanetCondition ? TitleOf(kind.PlanetType) ?? ""
        : kind.IsPlanetGroupCondition ? TellGroup(kind.PlanetGroupType)
        : kind.IsPlanetCategoryCondition ? TellSize(kind.CategoryIndex)
        : "Any planet";

    /// <summary>Describes where that planet must be, as in "orbits 2 to 5" or "a white dwarf". Empty if it may be anywhere.</summary>
    public static string TellSite(CivilizationSO kind)
    {
        var (from, to) = (kind.MinLengthFromSupernovaRemnant, kind.MaxLengthFromSupernovaRemnant);
        var orbits = from == to ? $"orbit {from}" : $"orbits {from} to {to}";
        var star = $"a {Name(kind.SupernovaRemnantType).ToLowerInvariant()}";
        return (kind.IsLengthCondition, kind.IsRequiredSupernovaRemnantCondition) switch
        {
            (true, true) => $"{orbits} of {star}",
            (true, false) => orbits,
            (false, true) => star,
            _ => "",
        };
    }

    /// <summary>Returns a name such as "Water planet".</summary>
    public static string TellGroup(PlanetGroupTypeEnum group) => $"{group}".Replace("Planet", "", StringComparison.Ordinal) + " planet";

    private static bool IsOrbitMet(CivilizationSO kind, PlanetData planet) => !kind.IsLengthCondition
        || (kind.MinLengthFromSupernovaRemnant <= planet.Orbit + 1 && planet.Orbit + 1 <= kind.MaxLengthFromSupernovaRemnant);

    private static bool IsTypeMet(CivilizationSO kind, PlanetData planet) => !kind.IsRequiredPlanetCondition || kind.PlanetType == planet.StructureType;

    private static bool IsSizeMet(CivilizationSO kind, PlanetData planet) => !kind.IsPlanetCategoryCondition || kind.CategoryIndex == planet.Category + 1;

    private static bool IsGroupMet(CivilizationSO kind, PlanetData planet) => !kind.IsPlanetGroupCondition || kind.PlanetGroupType == planet.PlanetGroupType;

    private bool IsRemnantMet(CivilizationSO kind, PlanetData planet) =>
        !kind.IsRequiredSupernovaRemnantCondition || kind.SupernovaRemnantType == RemnantOf(planet);

    private StructureTypeEnum RemnantOf(PlanetData planet) => stars.GetDataFromSave(planet.ParentUID)?.SupernovaRemnantType ?? StructureTypeEnum.None;

    private static CivilizationCondition Compare<T>(string title, T wanted, T found, bool isMet, string sign, string inShort) where T : notnull =>
        new(title, $"You need {Name(wanted)} | You have {Name(found)}", isMet, sign, inShort);

    private static string Name<T>(T value) => StringUtils.ToReadableFormatWithSpaces($"{value}");

    private static string TellSize(int category) => category == 1 ? "Small planet" : "Large planet";

    /// <summary>Returns the name of the size from the window where planets are designed.</summary>
    private string SizeOf(StructureTypeEnum planet, int category) =>
        planets.Planets.GetValueOrDefault(planet)?.PlanetElementData.ElementAtOrDefault(category - 1)?.CategoryName ?? $"{category}";

    private string? TitleOf(StructureTypeEnum planet) => planets.Planets.GetValueOrDefault(planet)?.PlanetTitle;
}

/// <summary>A condition of a civilization, compared with a planet.</summary>
/// <param name="Description">What is needed, and what the player has.</param>
/// <param name="Sign">Name of the sprite.</param>
/// <param name="InShort">What is needed, in about two words.</param>
public sealed record CivilizationCondition(string Title, string Description, bool IsMet, string Sign, string InShort);
