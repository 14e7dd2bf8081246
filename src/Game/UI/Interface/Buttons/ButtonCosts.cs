namespace Quenvell.UI;

/// <summary>Finds what a button costs: the prices on it, and the requirements next to it.</summary>
internal static class ButtonCosts
{
    /// <summary>Whether the button takes so much of a resource that the player would miss it.</summary>
    public static bool AreDear(SceneObject button) =>
        FindPrices(button).Any(static price => price.IsDear) || FindRequirements(button).Any(static list => list.IsDear);

    public static IEnumerable<Price> FindPrices(SceneObject button) => button.GetAllInChildren<Price>().Where(static price => price.IsEnabled);

    /// <summary>Returns the nearest requirements around the button. Those of other windows and billboards don't count.</summary>
    public static RequirementList[] FindRequirements(SceneObject button)
    {
        for (var at = button.Parent; at is not null; at = at.Parent)
        {
            if (at.GetAllInChildren<RequirementList>().Where(static list => list.IsEnabled).ToArray() is { Length: > 0 } found) return found;
            if (at.Get<Window>() is not null || at.Get<Pin>() is not null) break;
        }

        return [];
    }
}
