namespace Quenvell.Play;

/// <summary>Presses the first thing in the open window that can be bought or claimed, and scrolls to it if necessary.</summary>
internal sealed class TakeStep() : PressStep("price or reward", Find)
{
    private static Widget? Find(PlayView view)
    {
        var ready = view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen)
            .SelectMany(static window => window.Object.GetAllInChildren<Goal>()).Where(static goal =>
                goal is { State: GoalStateEnum.Ready, Object.ActiveInTree: true })
            .Select(static goal => (goal.Object.Find("ClaimButton") ?? goal.Object.Find("Button")) as Widget).OfType<Widget>()
            .Where(static widget => widget.IsInteractable).ToList();
        return ready.Find(view.CanPress) ?? ScrollTo(ready.FirstOrDefault());
    }

    /// <summary>Returns null, since the widget can be pressed only in a later tick.</summary>
    internal static Widget? ScrollTo(Widget? hidden)
    {
        SceneObject? list = hidden;
        while (list is not null and not ScrollView) list = list.Parent;
        (list as ScrollView)?.ScrollTo(hidden!, glides: false);
        return null;
    }
}
