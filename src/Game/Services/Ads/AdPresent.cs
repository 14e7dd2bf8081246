namespace Quenvell.Game;

/// <summary>What a video brings, as the player reads it meanwhile.</summary>
/// <param name="Name">What it is called, or how much there is of what.</param>
/// <param name="Resource">Whose icon shows it.</param>
/// <param name="Portrait">The template of its picture, for what is no resource.</param>
public sealed record AdPresent(string Name, ResourceTypeEnum Resource = ResourceTypeEnum.None, string Portrait = "")
{
    /// <summary>As many fit into a line.</summary>
    private const int MostNames = 3;

    public static AdPresent Of(ResourceTypeEnum resource, double amount) => new(ResourceTexts.Tell(resource, amount), resource);

    /// <summary>"1k Quarks, 20 Nucleons and 2 more".</summary>
    public static AdPresent Of(IReadOnlyDictionary<ResourceTypeEnum, double> amounts, int experience = 0)
    {
        var names = amounts.Select(static pair => ResourceTexts.Tell(pair.Key, pair.Value)).ToList();
        if (experience > 0) names.Add($"{NumberUtils.ToShortScale(experience)} XP");
        return new AdPresent(StringUtils.ToEnumeration(names, MostNames), amounts.Keys.FirstOrDefault());
    }

    /// <summary>All that, doubled.</summary>
    public static AdPresent Twice(IReadOnlyDictionary<ResourceTypeEnum, double> amounts, int experience = 0) =>
        Of(amounts.ToDictionary(static pair => pair.Key, static pair => 2 * pair.Value), 2 * experience);
}
