namespace Quenvell.UI;

/// <summary>
/// Tells the player that a mission is complete while a window hides the HUD. The note stands above the window, or on its upper edge if there is no room.
/// </summary>
public sealed class GoalNote : SceneComponent
{
    private const double SecondsToRead = 6;

    /// <summary>Lower edge of the balances, and distance from the window.</summary>
    private const float BelowBalances = 66, Gap = 8;

    [Content] private readonly Widget _note = null!;
    [Content] private readonly Label _goalText = null!;

    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Widget? _window;
    private double _end;

    protected override void Created() => _signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, Object.Lifetime);

    protected override void Updated()
    {
        if (_window is null) return;
        if (_window.ActiveInTree && _time.Elapsed < _end)
        {
            Place(_window);
            return;
        }

        _window = null;
        _note.Active = false;
    }

    /// <summary>Does nothing in the quest window, which shows the missions itself.</summary>
    private void OnMissionComplete(MissionCompleteSignal signal)
    {
        if (_windows.Top is { WindowType: WindowTypeEnum.QuestWindow }) return;
        if (_quests.GetMissionFromSO(signal.MissionIdType) is { } mission) Tell($"Goal reached: {mission.MissionTitle}");
    }

    private void Tell(string news)
    {
        if (_windows.Top is not { } window) return;
        _window = (Widget)window.Object;
        _goalText.Text = news;
        _end = _time.Elapsed + SecondsToRead;
        _note.Active = true;
        _note.RebuildNow();
        Place(_window);
    }

    /// <summary>Called every tick, since a new window still moves into its place.</summary>
    private void Place(Widget window)
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var (box, size) = (window.ScreenBox, _note.Area.Size);
        var (edge, above) = (box.Y / scale, box.Y / scale - size.Y - Gap);
        _note.Offset = new Vector2(box.Centre.X / scale - size.X / 2, above >= BelowBalances ? above : MathF.Max(0, edge - size.Y / 2));
    }
}
