namespace Quenvell.UI;

/// <summary>
/// Tells the player that a mission is complete while a window hides the quest button. The note stands beside the button that closes the window.
/// </summary>
public sealed class GoalNote : SceneComponent
{
    private const double SecondsToRead = 6;
    private const float Gap = 14;

    [Content] private readonly Widget _note = null!;
    [Content] private readonly Label _goalText = null!;

    private QuestManager _quests = null!;
    private WindowsModel _windows = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Widget? _closeButton;
    private double _end;

    public void Init(QuestManager quests, WindowsModel windows, Stage stage, SignalBus signalBus, GameTime time) =>
        (_quests, _windows, _stage, _signalBus, _time) = (quests, windows, stage, signalBus, time);

    protected override void Created() => _signalBus.Subscribe<MissionCompleteSignal>(OnMissionComplete, Object.Lifetime);

    protected override void Updated()
    {
        if (_closeButton is null || (_closeButton.ActiveInTree && _time.Elapsed < _end)) return;
        _closeButton = null;
        _note.Active = false;
    }

    /// <summary>Does nothing in the quest window, which shows the missions itself.</summary>
    private void OnMissionComplete(MissionCompleteSignal signal)
    {
        if (_windows.Stack is not [.., { WindowType: not WindowTypeEnum.QuestWindow } window]) return;
        if (window.Object.GetAllInChildren<CloseWindowButton>().FirstOrDefault()?.Object is not Widget button) return;
        if (_quests.GetMissionFromSO(signal.MissionIdType) is not { } mission) return;
        _closeButton = button;
        _goalText.Text = $"Goal reached: {mission.MissionTitle}";
        _end = _time.Elapsed + SecondsToRead;
        _note.Active = true;
        _note.RebuildNow();
        var scale = Canvas.ScaleFor(_stage.Screen);
        var box = button.ScreenBox;
        _note.Offset = new Vector2(box.X / scale - Gap - _note.Area.Width, box.Centre.Y / scale - _note.Area.Height / 2);
    }
}
