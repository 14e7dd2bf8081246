namespace Quenvell.UI;

/// <summary>An element that a lesson highlights, with the buttons in it that the player can choose.</summary>
internal sealed class LitElement(Widget widget, double since)
{
    public Widget Widget => widget;

    /// <summary>The time at which the element was highlighted.</summary>
    public double Since => since;

    public bool IsShown => widget.ActiveInTree;

    /// <summary>The menu that the element belongs to, if any.</summary>
    public HudMenu? Menu { get; } = widget.GetInParents<HudMenu>();

    /// <summary>Whether the element lies in the closed drawer of the menu.</summary>
    public bool IsPutAway => Menu is { } menu && menu.FindVisible(widget) != widget;

    /// <summary>Ends with the highlight.</summary>
    public Lifetime Lifetime { get; } = new();

    /// <summary>Empty if the player only has to look at the element.</summary>
    public List<Button> Buttons { get; } = FindChoices(widget);

    /// <summary>The first button that a press would reach now.</summary>
    public Button? Pressable => Buttons.Find(static button => button.IsInteractable);

    public bool CanBePaid => Buttons.Count == 0 || Buttons.Exists(static button => button.Interactable);

    public bool IsInWindow => Window is not null;

    public Window? Window { get; } = widget.GetInParents<Window>();

    public Button? CloseButton => Window?.Object.GetInChildren<CloseWindowButton>()?.Object as Button;

    /// <summary>In a card with a button of its own, the buttons that only tell more about its contents are no choices.</summary>
    public static List<Button> FindChoices(SceneObject place)
    {
        var all = FindButtons(place).ToList();
        var choices = all.FindAll(static button => button.Get<IconTextBox>() is null);
        return choices.Count > 0 ? choices : all;
    }

    /// <summary>The billboard that the element belongs to, if any.</summary>
    public Widget? Sign { get; } = widget.GetInParents<BillboardDiegetic>()?.Object as Widget;

    /// <summary>Returns the row or the billboard around the element, which says what its button does.</summary>
    public Widget? FindSetting()
    {
        for (var at = widget.Parent as Widget; at is not null && at.Get<Window>() is null; at = at.Parent as Widget)
        {
            if (at.Entrance is Entrance.Item or Entrance.Window) return at;
        }

        return null;
    }

    /// <summary>Whether the other widget belongs to the same window or billboard.</summary>
    public bool IsNextTo(Widget other) => Window is not null
        ? other.GetInParents<Window>() == Window
        : Sign is not null && other.GetInParents<BillboardDiegetic>()?.Object == Sign;

    private static IEnumerable<Button> FindButtons(SceneObject place) => place is Button button ? [button] : place.Children.SelectMany(FindButtons);
}
