using System.Globalization;

namespace Quenvell.UI;

/// <summary>
/// Lets only one button of the menu call the player at a time, with a pause before the next. The menu button comes first, because things behind it, mostly
/// gifts, are otherwise invisible, then the button in the column that hasn't called for the longest time. All make way for the rewards of quests. A button that
/// the player has pressed, or ignored for a while, doesn't call again until it has something new. In the open drawer, everything that waits there is marked.
/// </summary>
/// <param name="quests">The marks of the player's quests.</param>
internal sealed class HudMenuMarks(HudMenuItem menu, SceneObject[] quests, GameTime time)
{
    private const double SecondsToCall = 120, SecondsOfPause = 20;

    private readonly SceneObject _mark = menu.Button.Find("Mark")!;
    private readonly Label _count = menu.Button.Find<Label>("MarkText");
    private HudMenuItem? _calling;
    private double _endedAt = double.NegativeInfinity;
    private int _counted;
    private bool _wasOpen;

    public void Show(List<HudMenuItem> outside, List<HudMenuItem> behind, bool isOpen)
    {
        var isIgnored = _calling is not null && time.Elapsed >= _calling.CalledAt + SecondsToCall;
        if (isIgnored) _calling!.NoteLook();
        if ((_wasOpen && !isOpen) || (isIgnored && _calling == menu)) foreach (var item in behind) item.NoteLook();
        _wasOpen = isOpen;
        Count(behind);
        Choose(outside);
        foreach (var item in behind) item.ShowMark(isOpen && item.HasMark);
        foreach (var item in outside) item.ShowMark(!isOpen && item == _calling);
    }

    private void Count(List<HudMenuItem> behind)
    {
        var count = 0;
        foreach (var item in behind) if (item.HasNews) count++;
        _mark.Active = count > 0;
        if (count == _counted) return;
        _counted = count;
        _count.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    private void Choose(List<HudMenuItem> outside)
    {
        if (_calling is { HasNews: false } || (_calling is not null && !outside.Contains(_calling)) || Array.Exists(quests, static mark => mark.ActiveInTree))
        {
            _calling = null;
            _endedAt = time.Elapsed;
        }

        if (_calling == menu || (_calling is null && time.Elapsed < _endedAt + SecondsOfPause)) return;
        var next = menu.HasNews ? menu : _calling ?? FindNext(outside);
        if (next != _calling) next!.CalledAt = time.Elapsed;
        _calling = next;
    }

    /// <summary>Returns the button that hasn't called for the longest time. The first one often has something new and would silence the others.</summary>
    private static HudMenuItem? FindNext(List<HudMenuItem> outside)
    {
        HudMenuItem? next = null;
        foreach (var item in outside) if (item.HasNews && !(item.CalledAt >= next?.CalledAt)) next = item;
        return next;
    }
}
