namespace Quenvell.Game;

/// <summary>What the player gets for a video.</summary>
/// <param name="Name">Name of the reward, with its amount if it has one.</param>
/// <param name="Resource">The resource whose icon is shown.</param>
/// <param name="Portrait">Key of the template that shows a reward without a resource.</param>
public sealed record AdPresent(string Name, ResourceTypeEnum Resource = ResourceTypeEnum.None, string Portrait = "")
{
    /// <summary>Number of names that fit into a line.</summary>
    private const int MostNames = 3;

    /// <summary>What the video tells. Null if it can be about anything.</summary>
    public GuideTopic? Topic { get; init; }

    public static AdPresent Of(ResourceTypeEnum resource, double amount) => new(ResourceTexts.Tell(resource, amount), resource);

    /// <summary>Names all amounts, for example "1k quarks, 20 nucleons and more".</summary>
    public static AdPresent Of(IReadOnlyDictionary<ResourceTypeEnum, double> amounts, int experience = 0)
    {
        var names = amounts.Select(static pair => ResourceTexts.Tell(pair.Key, pair.Value)).ToList();
        if (experience > 0) names.Add($"{NumberUtils.ToShortScale(experience)} XP");
        if (names.Count > MostNames) names = [.. names.Take(MostNames - 1), "more"];
        return new AdPresent(StringUtils.ToEnumeration(names, MostNames), amounts.Keys.FirstOrDefault());
    }

    /// <summary>Names the doubled amounts, which the player gets for a video.</summary>
    public static AdPresent Twice(IReadOnlyDictionary<ResourceTypeEnum, double> amounts, int experience = 0) =>
        Of(amounts.ToDictionary(static pair => pair.Key, static pair => 2 * pair.Value), 2 * experience);
}
