using System.Globalization;

namespace Quenvell.UI;

/// <summary>
/// Makes only one mark of the HUD red at a time, and reduces the others to dots. Rewards of quests come first, then things behind the menu button, mostly
/// gifts, which are otherwise invisible, and then the menu from top to bottom. In the open drawer, all marks are red, since the menu button counts them.
/// </summary>
/// <param name="before">The marks of the player's quests.</param>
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

    /// <summary>Returns whether the item has a visible mark.</summary>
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
