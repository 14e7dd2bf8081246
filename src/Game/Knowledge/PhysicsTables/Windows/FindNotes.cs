namespace Quenvell.Game;

/// <summary>Tells what a find means for the player: how much they own, where to get more, and what it is used for.</summary>
public sealed class FindNotes(ResourcesMediator wallet, BlueprintMediator blueprints)
{
    private const int MostPlaces = 2, MostProducts = 3;

    /// <summary>Returns captions and texts in the order of display. Notes without content are left out.</summary>
    public IEnumerable<(string Caption, string Text)> Tell(ResourceTypeEnum find)
    {
        yield return ("You have", NumberUtils.ToShortScale(wallet.ReturnResourceValue(find)));
        if (wallet.TellSource(find, MostPlaces) is { Length: > 0 } source) yield return ("Source", source);
        var products = blueprints.GetBlueprints().Where(recipe => recipe.Requirements.ContainsKey(find)).Select(static recipe => recipe.DisplayName);
        var uses = string.Join(", ", products.Take(MostProducts));
        if (uses.Length > 0) yield return ("Makes", uses);
    }
}
