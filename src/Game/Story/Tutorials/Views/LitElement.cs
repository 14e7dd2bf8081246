namespace Quenvell.UI;

/// <summary>Finds the buttons that the player can choose in an element that a lesson highlights.</summary>
internal static class LitElement
{
    /// <summary>In a card with a button of its own, the buttons that only tell more about its contents are no choices.</summary>
    public static List<Button> FindChoices(SceneObject place)
    {
        var all = FindButtons(place).ToList();
        var choices = all.FindAll(static button => button.Get<IconTextBox>() is null);
        return choices.Count > 0 ? choices : all;
    }

    private static IEnumerable<Button> FindButtons(SceneObject place) => place is Button button ? [button] : place.Children.SelectMany(FindButtons);
}
