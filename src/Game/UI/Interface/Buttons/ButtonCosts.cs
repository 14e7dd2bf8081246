namespace Quenvell.UI;

/// <summary>Finds what a button costs: the prices on it, and the requirements next to it.</summary>
internal static class ButtonCosts
{
    /// <summary>A smaller part of what the player owns isn't worth a warning.</summary>
    private const double NotablePart = 0.5;

    /// <summary>Whether the button takes so much of a resource that the player would miss it.</summary>
    public static bool AreDear(SceneObject button) =>
        FindPrices(button).Any(static price => price.IsDear) || FindRequirements(button).Any(static list => list.IsDear);

    /// <summary>Says of what the button takes most, as in "95% of your electrons". Empty if the player keeps more than half of everything.</summary>
    public static string TellLoss(SceneObject button)
    {
        var shares = FindPrices(button).Select(static price => price.Share).ToList();
        if (shares.Count == 0) shares = [.. FindRequirements(button).SelectMany(static list => list.Shares)];
        var (resource, part) = shares.DefaultIfEmpty().MaxBy(static share => share.Part);
        return part > NotablePart ? ResourceTexts.TellPart(resource, part) : "";
    }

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
