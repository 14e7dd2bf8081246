namespace Quenvell.Game;

/// <summary>Says what a find is to the player: how much of it he has, where he gets more, and what that is good for.</summary>
public sealed class FindNotes(ResourcesMediator resources, BlueprintMediator blueprints, CivilizationMediator peoples)
{
    private const int MostPlaces = 2, MostProducts = 3;

    /// <summary>One after another, each with its caption. What there is nothing to say about is left out.</summary>
    public IEnumerable<(string Caption, string Text)> Tell(ResourceTypeEnum find)
    {
        yield return ("You have", NumberUtils.ToShortScale(resources.ReturnResourceValue(find)));
        if (resources.TellSource(find, MostPlaces) is { Length: > 0 } source) yield return ("Source", source);
        var products = blueprints.GetBlueprints().Where(recipe => recipe.Requirements.ContainsKey(find)).Select(static recipe => recipe.DisplayName);
        var uses = string.Join(", ", products.Take(MostProducts));
        if (uses.Length > 0) yield return ("Makes", uses);
        if (peoples.FindWho(find) is { } people) yield return ("Wanted by", people.Name);
    }
}
