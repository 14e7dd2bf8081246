namespace Quenvell.UI;

/// <summary>
/// Chooses what the quest button shows: a waiting reward, otherwise the next mission, and after the last one a loose end. A press claims all waiting rewards,
/// and the violet button beside it doubles them after a transmission. While no reward waits, a press does what the note says, flies the player along the guided
/// way, or shows at its end what to do there. If there is no way or the player has a choice, it opens the quest window, which also has a button of its own.
/// </summary>
public sealed class QuestGoalController : WidgetComponent
{
    /// <summary>What can be done also depends on what the player owns, so the button is updated by time too.</summary>
    private const double SecondsBetweenLooks = 1;

    /// <summary>
    /// The note alternates between what the player waits for and what they can do meanwhile, until they set out for that. Each is shown for this long.
    /// </summary>
    private const double SecondsOfNote = 5;

    [Content] private readonly AdButton _doubleButton = null!;
    [Content] private readonly SitePrice _price = null!;

    private QuestManager _quests = null!;
    private QuestRewards _rewards = null!;
    private MissionGuide _guide = null!;
    private MissionChoice _choice = null!;
    private ErrandPlaces _places = null!;
    private ErrandTexts _texts = null!;
    private WorkAtHand _atHand = null!;
    private ArrivalHint _hint = null!;
    private GuidedWay _way = null!;
    private LooseEnds _ends = null!;
    private Limelight _limelight = null!;
    private CameraModel _camera = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private ClaimRhythm _rhythm = null!;
    private QuestGoal _goal = null!;
    private Shown? _shown;
    private int _shownChanges;
    private double _nextLook;

    /// <summary>Whether the player is being flown somewhere.</summary>
    private bool IsOnWay => _camera.InvokeFlightGoal() is not null;

    private int Changes => _quests.Changes + _ends.Changes;

    public void Init(
        QuestManager quests, QuestRewards rewards, MissionGuide guide, MissionChoice choice, ErrandPlaces places, ErrandTexts texts, WorkAtHand atHand,
        ArrivalHint hint, GuidedWay way, LooseEnds ends, Limelight limelight, CameraModel camera, SignalBus signalBus, GameTime time, ClaimRhythm rhythm)
    {
        (_quests, _rewards, _guide, _choice, _places, _texts) = (quests, rewards, guide, choice, places, texts);
        (_atHand, _hint, _way) = (atHand, hint, way);
        (_ends, _limelight, _camera, _signalBus, _time, _rhythm) = (ends, limelight, camera, signalBus, time, rhythm);
    }

    protected override void Created()
    {
        _goal = Object.Get<QuestGoal>()!;
        Object.Get<GenericInGameUIButton>()!.Shortcut = () => TakeReward() || BeginWork();
        _doubleButton.Present = () => _rewards.Describe(times: 2);
        _doubleButton.Rewarded += () => TakeReward(times: 2);
    }

    protected override void Enabled()
    {
        _shown = null;
        _signalBus.Subscribe<CreateCivilizationSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<BlueprintUnlockSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpgradeBlackHoleSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<UpgradeElementItemSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    /// <summary>
    /// A reward isn't announced before the player has seen what earned it, and no longer once it is claimed. Until then the goal is shown as full.
    /// </summary>
    protected override void Updated()
    {
        var site = _shown is { IsReached: false, LeadsOnWay: true } ? _atHand.SiteAhead : null;
        _price.Show(site);
        _way.IsPriced = site is not null;
        if (_shownChanges == Changes && _time.Elapsed < _nextLook) return;
        if (_limelight.IsFree || !Find().IsReached || HasTakenReward()) Refresh();
        else if (_shown is { IsReached: false } goal && goal.Value < goal.Target && goal.Title == Find().Title) Fill(goal);
    }

    private bool TakeReward(int times = 1)
    {
        if (!_rewards.TryTake(Widget, times)) return _rhythm.IsOn;
        _rhythm.Begin();
        return true;
    }

    private bool BeginWork()
    {
        if (_shown?.Begin is not { } begin) return false;
        _signalBus.Fire<CloseAllWindowsSignal>();
        begin();
        return true;
    }

    private bool HasTakenReward() => _shown is { IsReached: true } reward && Find().Title != reward.Title;

    private void Refresh()
    {
        _shownChanges = Changes;
        _nextLook = _time.Elapsed + SecondsBetweenLooks;
        var next = Find();
        if (next is { IsReached: true, IsLooseEnd: true } && _shown is { IsReached: false })
            _signalBus.PlaySound(AudioClipTypeEnum.MissionAccomplishedSound); // Missions play this sound themselves.
        // Only a new goal is animated. Progress of the same goal is just updated.
        if (_shown is { } old && old.Title != next.Title) _goal.Change(() => Show(Find()));
        else Show(next);
        _shown = next;
    }

    private void Fill(Shown goal)
    {
        _shown = goal with { Value = goal.Target, AtHand = 0, Note = "", Begin = null };
        Show(_shown.Value);
    }

    private void Show(Shown goal)
    {
        if (goal is { IsReached: true, IsLooseEnd: true }) _goal.ShowReached(goal.Title, goal.Note);
        else if (goal.IsReached) _goal.ShowReached(goal.Title, "Claim your reward", _rewards.CanBeDoubled);
        else _goal.Show(goal.Title, goal.Value, goal.Target, goal.Note, goal.AtHand, isAction: goal.Begin is not null);
    }

    private Shown Find()
    {
        var reward = _rewards.FindWaiting();
        if (reward is { Quest: var quest, Mission: null }) return new Shown(TellChapter(quest), 1, 1, IsReached: true);
        if (reward is null && _choice.IsDue) return new Shown("What comes first?", 0, 1, IsReached: false, "Not enough for all");
        if ((reward?.Mission ?? _guide.FindNext()) is not { } data)
        {
            if (_ends.FindUnpaid() is { } done)
                return new Shown(_ends.FindStage(done)?.Title ?? done.Name, 1, 1, IsReached: true, "See your reward", IsLooseEnd: true);
            var left = _ends.Find();
            if (_ends.IsEndingDue) return new Shown(left.Name, 1, 1, IsReached: true, "See the ending", IsLooseEnd: true, Begin: ShowEnding);
            var (todo, start) = left.Errand is { } errand ? FindNote(errand, TellNote) : ("", _atHand.Find(left)?.Begin);
            if (todo.Length == 0 && _ends.FindStage(left) is { } stage) todo = $"Next prize at {stage.Value}";
            return new Shown(
                left.Name, left.Done, left.All, IsReached: false, todo, IsLooseEnd: true, Begin: start ?? FindWay(), LeadsOnWay: start is null);
        }

        var mission = _quests.GetMissionFromSO(data.MissionIDTypeEnum)!;
        if (_quests.HasReward(data))
            return new Shown(_quests.FindStage(data)?.Title ?? mission.FinalTitle, 1, 1, IsReached: true);
        var progress = _texts.CountProgress(data, mission);
        var needsRoom = MissionGoals.MakesRoom(_way.Goal); // The signpost tells the player to unload, so the button keeps showing the progress.
        var (note, work) = FindNote(mission.Errand, needsRoom ? static _ => "" : TellNote);
        if (!needsRoom && note.Length == 0 && progress is { AtHand: > 0, HasAll: true }) note = "You have enough: fly there";
        if (note.Length == 0 && _quests.FindNextPrize(data) is > 0 and var prize) note = $"Next prize at {prize}";
        if (note.Length == 0 && progress.Target == 1) note = TellChapter(_quests.GetQuestDataList().Find(quest => quest.MissionDataList.Contains(data))!);
        return new Shown(
            mission.MissionTitle, progress.Value, progress.Target, IsReached: false, note, AtHand: progress.AtHand,
            Begin: work ?? FindWay(), LeadsOnWay: work is null);
    }

    private Action? FindWay() => _atHand.FindWay() ?? _hint.Find(Widget);

    private string TellChapter(QuestData quest) =>
        $"Chapter {_quests.GetQuestDataList().IndexOf(quest) + 1}: {_quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle}";

    private void ShowEnding() => _signalBus.Fire<GameStatementSignal>();

    private (string Note, Action? Begin) FindNote(Errand aim, Func<Errand, string> otherwise)
    {
        var errand = _places.Locate(aim);
        return _atHand.Find(errand) is var (note, begin) ? (note, begin) : (otherwise(errand), null);
    }

    private string TellNote(Errand errand)
    {
        if (_texts.TellWait(errand) is not { Length: > 0 } wait)
            return _texts.TellMissing(errand) is { Length: > 0 } missing ? missing : _texts.TellFirstStep(errand);
        // A press passes by the med pod if only the player's health is low.
        if (_texts.CountWait(errand) <= NextWork.ShortWait || _way.Goal is not { } goal || MissionGoals.Heals(goal)) return wait;
        var isBusyThere = _way.IsReached || IsOnWay;
        if (!isBusyThere && _time.Elapsed % (2 * SecondsOfNote) < SecondsOfNote) return wait;
        return $"Now: {(goal.Purpose.Length > 0 ? goal.Purpose : goal.Text.Replace(": ", ", ", StringComparison.Ordinal))}";
    }

    /// <param name="Begin">Does what the note asks for, or takes the player nearer to that.</param>
    /// <param name="LeadsOnWay">Whether a press flies the player along the guided way.</param>
    private readonly record struct Shown(
        string Title, int Value, int Target, bool IsReached, string Note = "", bool IsLooseEnd = false, int AtHand = 0, Action? Begin = null,
        bool LeadsOnWay = false);
}
