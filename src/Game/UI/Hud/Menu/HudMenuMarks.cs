using System.Globalization;

namespace Quenvell.UI;

/// <summary>
/// Lets one mark of the HUD at a time be red, and the others be mere dots: a reward of the quests before all others, then what waits behind the
/// menu button, mostly gifts that nobody sees, then those of the menu from the top down. In the open drawer all are red that the menu button has counted.
/// </summary>
/// <param name="menu">The button that opens the drawer.</param>
/// <param name="before">Those of the player's quests.</param>
/// <param name="styles">How marks look.</param>
internal sealed class HudMenuMarks(HudMenuItem menu, SceneObject[] before, Styles styles)
{
    private readonly Label _count = menu.Mark!.Find<Label>("MarkText");
    private int _marked;

    public void Show(List<HudMenuItem> outside, List<HudMenuItem> behind, bool isOpen)
    {
        CountBehind(behind);
        var isCalled = false;
        if (isOpen) foreach (var item in behind) isCalled |= Call(item, isLoud: true);
        else foreach (var mark in before) isCalled |= mark.ActiveInTree;
        isCalled |= Call(menu, !isCalled);
        foreach (var item in outside) if (item != menu) isCalled |= Call(item, !isCalled);
    }

    /// <summary>False if it has nothing to say.</summary>
    private bool Call(HudMenuItem item, bool isLoud)
    {
        if (item is not { IsLocked: false, Mark: { Active: true } mark }) return false;
        if (item.IsQuiet == isLoud)
        {
            styles.Apply(mark, isLoud ? "badge.call" : "badge.quiet");
            mark.Find("MarkText")!.Active = isLoud;
        }

        item.IsQuiet = !isLoud;
        return true;
    }

    /// <summary>How many things behind the menu button have something to say.</summary>
    private void CountBehind(List<HudMenuItem> behind)
    {
        var marked = 0;
        foreach (var item in behind)
        {
            if (item is { IsLocked: false, Mark.Active: true }) marked++;
        }

        menu.Mark!.Active = marked > 0;
        if (marked == _marked) return;
        _marked = marked;
        _count.Text = marked.ToString(CultureInfo.InvariantCulture);
    }
}
