/*
 * Runs the debug menu, its tabs and a counter of ticks per second. Created connects the buttons
 * and opens the first page. From then on each tab calls Turn with its own name, which rebuilds the
 * tabs and the action buttons from the registered actions. Updated keeps the counter, whose button
 * also opens the menu through OnTap. Both the counter and OnTap use a queue of times from which
 * old entries are dropped at the front.
 */
namespace Quenvell.UI;

/// <summary>The debug menu. Five quick presses on the tick counter open and close it, so that players don't open it by accident.</summary>
public sealed class DebugMenuUIController : SceneComponent
{
    private const int Presses = 5;
    private const double Seconds = 2;
    private const int FewPictures = 30;
    private const int ManyPictures = 60;
    private const string Checklist = "Checklist";
    private const string Pictures = "Pictures";

    /// <summary>Pages whose actions close the menu, since their result is visible behind it.</summary>
    private static readonly string[] PagesThatFold = ["Places", "Sandbox"];

    [Content] private readonly Button _tapTapButton = null!;
    [Content] private readonly Label _displayText = null!;
    [Content] private readonly SceneObject _debugMenu = null!;
    [Content] private readonly SceneObject _debugMenuScrollList = null!;
    [Content] private readonly Button _debugMenuButton = null!;
    [Content] private readonly Button _hideShowUI = null!;
    [Content] private readonly Button _debugTargetFrameRate = null!;
    [Content] private readonly Button _figuresButton = null!;
    [Content] private readonly SceneObject _figures = null!;
    [Content] private readonly ItemList _tabs = null!;
    [Content] private readonly ItemList _actionButtons = null!;
    [Content] private readonly SceneObject _checklist = null!;
    [Content] private readonly SceneObject _pictures = null!;

    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly IHost _host = null!;
    [Service] private readonly IEnumerable<DebugAction> _actions = null!;

    private readonly Queue<long> _frames = new();
    private readonly Queue<double> _presses = new();
    /// <summary>
    /// Null while this menu holds nothing on the HUD. ToggleHud decides by this alone whether to
    /// take or to end the hold.
    /// </summary>
    private Lifetime? _hudHold;
    private int _ticksShown;

    protected override void Created()
    {
        _tapTapButton.Clicked += OnTap;
        _debugMenuButton.Clicked += () => _debugMenuScrollList.Active = !_debugMenuScrollList.Active;
        _hideShowUI.Clicked += ToggleHud;
        // Any limit other than 30 becomes 30, so the first press always lands on a known value and
        // later ones alternate between 60 and 30.
        _debugTargetFrameRate.Clicked += () => _host.MostPictures = _host.MostPictures == FewPictures ? ManyPictures : FewPictures;
        _figuresButton.Clicked += () => _figures.Active = !_figures.Active;
        // Fills the tabs and buttons before the menu is first opened. First throws on an empty
        // list, so at least one action must be registered.
        Turn(_actions.First().Group);
    }

    /// <summary>Counts the ticks of the last real second.</summary>
    protected override void Updated()
    {
        var now = _clock.GetTimestamp();
        // The new entry is zero seconds old, so the loop below stops there at the latest and Peek
        // never meets an empty queue.
        _frames.Enqueue(now);
        while (_clock.GetElapsedTime(_frames.Peek(), now).TotalSeconds > 1) _frames.Dequeue();
        // The text is rebuilt only when the count changes, which spares most updates a new string.
        if (_frames.Count == _ticksShown) return;
        _ticksShown = _frames.Count;
        _displayText.Text = $"UPS: {_ticksShown}";
    }

    private void ToggleHud()
    {
        if (_hudHold is null)
        {
            _hudHold = _holds.Take(this, PlayerHoldEnum.Hud, Object.Lifetime);
            return;
        }

        _hudHold.End();
        _hudHold = null;
    }

    /// <summary>Shows the actions of a group, or one of the other pages.</summary>
    private void Turn(string page)
    {
        // Groups appear in the order of their first action, followed by the two fixed pages.
        // Distinct is needed because each action repeats its group.
        _tabs.Show<DebugButton, string>([.. _actions.Select(static action => action.Group).Distinct(), Checklist, Pictures], (tab, name) =>
        {
            tab.Show(name, () => Turn(name));
            _styles.Apply(tab.Object, name == page ? "tab.selected" : "tab");
        });
        // No action belongs to a fixed page unless its group has the same name, so on those pages
        // this list becomes empty and one of the two panels set below is shown instead.
        _actionButtons.Show<DebugButton, DebugAction>([.. _actions.Where(action => action.Group == page)], (button, action) => button.Show(action.Text, () =>
        {
            action.Run();
            // Hides the scroll list but leaves the menu itself active, so one press on the menu
            // button brings the list back.
            if (PagesThatFold.Contains(page)) _debugMenuScrollList.Active = false;
        }));
        (_checklist.Active, _pictures.Active) = (page == Checklist, page == Pictures);
    }

    private void OnTap()
    {
        // Drops presses that are two seconds old or older. Presses at 0, 0.4, 0.9, 1.3 and 1.9
        // open the menu, but with the last one at 2.0 the first is dropped and only four remain.
        _presses.Enqueue(_time.Elapsed);
        while (_time.Elapsed - _presses.Peek() >= Seconds) _presses.Dequeue();
        if (_presses.Count < Presses) return;
        // Without this a sixth quick press would switch the menu back at once.
        _presses.Clear();
        _debugMenu.Active = !_debugMenu.Active;
    }
}
