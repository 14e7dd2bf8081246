namespace Quenvell.Play;

/// <summary>
/// Plays the way the game shows: follows lessons, claims rewards, and otherwise works on the current mission. If nothing can be done for it yet, the step
/// gathers resources for a while.
/// </summary>
/// <param name="seconds">Time limit for the quest, or duration of the session.</param>
/// <param name="isSession">
/// Whether to play for the whole time. Otherwise the step ends with the first claimed quest, and fails if none is claimed in time.
/// </param>
internal sealed class FollowQuestStep(double seconds, bool isSession = false) : IPlayStep
{
    private const double SecondsForLesson = 90;
    private const double SecondsToGather = 10;
    private const double SecondsToFill = 5;
    private const double SecondsOfPatience = 240;
    private const double SecondsToInvest = 150;
    private const int LooksPerSecond = 5;

    /// <summary>Buttons that close a window. Some windows have no close button and need an answer.</summary>
    private static readonly string[] Answers = ["CloseButton", "RespawnPlayerButton", "Button", "ButtonClaim"];

    private readonly CasualPlayer _player = new(1);
    private readonly Queue<IPlayStep> _steps = new();
    private readonly MarkErrands _marks = new();
    private int _left = (int)(seconds * GameTime.TicksPerSecond);
    private int _gathering;
    private int? _claimedBefore;
    private bool _isLearning;
    private int _open;
    private int _lastSuccess;
    private bool _wantsLongerAbsences;

    public bool IsDone(Playthrough play)
    {
        var quests = play.View.Get<QuestManager>();
        var claimed = quests.GetQuestDataList().Count(static quest => quest.Claimed);
        _claimedBefore ??= claimed;
        if (_left-- <= 0)
            return isSession ? Stop(play) : throw new PlayException($"it takes too long to reach '{OpenMissions(quests).FirstOrDefault()?.MissionTitle}'");
        if (claimed > _claimedBefore && (!isSession || quests.IsStoryTold)) return Stop(play);

        if (!_isLearning && play.View.Get<TutorialManager>().IsTutorialStarted) Learn();
        if (_steps.Count == 0 && _left % (GameTime.TicksPerSecond / LooksPerSecond) == 0)
        {
            Plan(play.View, quests);
            play.Steer(Vector2.Zero); // Flying closes the menu.
        }

        if (_steps.Count == 0) play.Steer(IsDangerous(play.View) || IsInSystem(play.View) ? Vector2.Zero : _player.Steer(play.View));
        else Go(play);
        return false;
    }

    private static IEnumerable<MissionSO> OpenMissions(QuestManager quests) => quests.GetQuestDataList()
        .Where(static quest => quest.IsOpen).SelectMany(static quest => quest.MissionDataList)
        .Where(static mission => !mission.IsCompleted).Select(static mission => mission.Settings);

    /// <summary>Atoms damage the pilot, so the player avoids them with little health.</summary>
    private static bool IsDangerous(PlayView view) =>
        view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Atom && view.Number("health") < QuestErrands.HealthForAField;

    /// <summary>Flying about there would lead out of the solar system.</summary>
    private static bool IsInSystem(PlayView view) => view.Get<SpaceMediator>().IsInSystem;

    private static bool Stop(Playthrough play)
    {
        play.Steer(Vector2.Zero);
        return true;
    }

    private void Go(Playthrough play)
    {
        try
        {
            if (!_steps.Peek().IsDone(play)) return;
            _steps.Dequeue();
            _isLearning &= _steps.Count > 0;
        }
        catch (PlayException) when (!_isLearning)
        {
            _steps.Clear();
        }
    }

    /// <summary>Drops the planned steps, since a lesson comes first.</summary>
    private void Learn()
    {
        _steps.Clear();
        _steps.Enqueue(new LearnStep(SecondsForLesson, mayLeave: true));
        _isLearning = true;
    }

    private void Plan(PlayView view, QuestManager quests)
    {
        if (Answer(view) || Upgrade(view)) return;
        if (quests.IsRewardWaiting) Do([.. PlayScript.Steps("press QuestButton; wait 0.6; take; wait 0.8")]);
        else if (_gathering-- <= 0) RunErrand(view, quests);
    }

    /// <summary>Handles open windows and scenes that must be finished first.</summary>
    private bool Answer(PlayView view)
    {
        foreach (var window in view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen))
        {
            if (Array.Find(Answers, answer => view.FindPressable(answer, window.Object) is not null) is not { } answer) continue;
            Do(new PressStep(answer, view => view.FindPressable(answer, window.Object)), new WaitStep(0.4));
            _wantsLongerAbsences |= view.Get<WindowsModel>().GetWindow(WindowTypeEnum.OfflineRewardsWindow) is { IsOpen: true };
            return true;
        }

        if (MemoryGameWords.IsPlayed(view)) Do([.. PlayScript.Steps("remember 1; stumble; until shown CloseButton")]);
        else if (view.FindPressable("FillButton") is not null) Do(new PressStep("FillButton", SecondsToFill));
        else if (view.FindPressable("ReturnButton") is not null) Do(new PressStep("ReturnButton"), new WaitStep(5));
        else return false;
        return true;
    }

    /// <summary>Buys upgrades whose lack the player has noticed during the game.</summary>
    private bool Upgrade(PlayView view)
    {
        if (_wantsLongerAbsences && view.CanBuy(UpgradeTypeEnum.OfflineTimeInMinutes)
            && view.Number("wallet Tachyon") > new QuestErrands(view, invests: false).TachyonsForStory)
        {
            view.Buy(UpgradeTypeEnum.OfflineTimeInMinutes);
            return true;
        }

        if (!IsDangerous(view) || !view.CanBuy(UpgradeTypeEnum.PlayerHealth)) return false;
        view.Buy(UpgradeTypeEnum.PlayerHealth);
        return true;
    }

    /// <summary>Plans the player's own needs first, then the first mission for which something can be done.</summary>
    private void RunErrand(PlayView view, QuestManager quests)
    {
        _gathering = (int)(SecondsToGather * LooksPerSecond);
        var errands = new QuestErrands(view, invests: _left / (int)(SecondsToInvest * GameTime.TicksPerSecond) % 2 == 0);
        if ((errands.Heal() ?? _marks.Find(view) ?? errands.Treat()) is { } first)
        {
            Do([.. PlayScript.Steps(first)]);
            return;
        }

        var open = OpenMissions(quests);
        var next = Choose(open).Select(errands.For).FirstOrDefault(static steps => steps.Any()) ?? errands.WithoutMission();
        foreach (var step in next) Do(step, new WaitStep(0.8));
    }

    /// <summary>
    /// Returns them, beginning with the first one. After some minutes without success, the order begins with the others in turn.
    /// </summary>
    private IEnumerable<MissionSO> Choose(IEnumerable<MissionSO> missions)
    {
        var open = missions.ToList();
        if (open.Count != _open) (_open, _lastSuccess) = (open.Count, _left);
        var others = (int)((_lastSuccess - _left) / (SecondsOfPatience * GameTime.TicksPerSecond));
        return open.Skip(others % Math.Max(1, open.Count)).Concat(open);
    }

    private void Do(params ReadOnlySpan<IPlayStep> steps)
    {
        foreach (var step in steps) _steps.Enqueue(step);
    }
}
