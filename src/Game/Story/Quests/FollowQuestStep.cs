/*
 * Plays automatically until more quests are claimed than at the first call. Each call of IsDone
 * uses up one tick: it checks the time and the claims, lets a tutorial lesson take over, then
 * advances the step at the front of the queue. Plan chooses anew only when the queue is empty, and
 * if it adds nothing, the CasualPlayer steers.
 */
namespace Quenvell.Game;

/// <summary>
/// Plays with nothing but what the game shows: follows each lesson, takes the rewards that wait, and otherwise does what the goal
/// on the HUD asks for, or gathers.
/// </summary>
internal sealed class FollowQuestStep(double seconds) : IPlayStep
{
    private const double SecondsForLesson = 90;
    private const int EnoughToDeliver = 100;

    private readonly CasualPlayer _player = new(1);
    private readonly Queue<IPlayStep> _steps = new();
    /// <summary>
    /// Counts calls, not real time: a limit of 2 seconds allows 2 * TicksPerSecond calls, and the
    /// next one throws.
    /// </summary>
    private int _left = (int)(seconds * GameTime.TicksPerSecond);
    private int? _claimedBefore;
    private bool _isLearning;

    public bool IsDone(Playthrough play)
    {
        var quests = play.View.Get<QuestManager>();
        var claimed = quests.GetQuestDataList().Count(static quest => quest.Claimed);
        // Set on the first call only, so quests claimed before this step don't end it.
        _claimedBefore ??= claimed;
        if (_left-- <= 0) throw new PlayException($"it takes too long to reach '{Next(quests)?.MissionTitle}'");
        if (claimed > _claimedBefore)
        {
            play.Steer(Vector2.Zero);
            return true;
        }

        if (!_isLearning && play.View.Get<TutorialManager>().IsTutorialStarted) Learn();
        if (_steps.TryPeek(out var step))
        {
            if (!step.IsDone(play)) return false;
            _steps.Dequeue();
            // A lesson is alone in the queue, so the flag falls when it ends and a later lesson
            // can start. Until then the flag keeps Learn from restarting it on each call.
            _isLearning &= _steps.Count > 0;
            return false;
        }

        Plan(play.View, quests);
        play.Steer(_steps.Count == 0 ? _player.Steer(play.View) : Vector2.Zero);
        return false;
    }

    private static MissionSO? Next(QuestManager quests) => quests.GetQuestDataList()
        .Where(static quest => quest is { Locked: false, Claimed: false }).SelectMany(static quest => quest.MissionDataList)
        .Where(static mission => !mission.IsCompleted).Select(mission => quests.GetMissionFromSO(mission.MissionIDTypeEnum)).FirstOrDefault();

    /// <summary>Whatever he was about to do, the lesson comes first.</summary>
    private void Learn()
    {
        _steps.Clear();
        _steps.Enqueue(new LearnStep(SecondsForLesson, mayLeave: true));
        _isLearning = true;
    }

    /// <summary>
    /// Fills the queue from the first branch that applies: a window that can be closed goes first,
    /// then waiting rewards, then the mission.
    /// </summary>
    private void Plan(PlayView view, QuestManager quests)
    {
        if (view.FindPressable("CloseButton") is not null) Do(new PressStep("CloseButton"), new WaitStep(0.4));
        else if (IsRewardWaiting(quests)) Do(new PressStep("QuestButton"), new WaitStep(0.8), new PressStep("ClaimButton", FindClaim), new WaitStep(0.8));
        else if (Next(quests) is { } mission) PlanFor(view, mission);
    }

    private void PlanFor(PlayView view, MissionSO mission)
    {
        // With 99 Quark neither case applies, so the queue stays empty and the player gathers;
        // from 100 on, he goes to spend them.
        switch (mission.MissionTypeEnum)
        {
            case MissionTypeEnum.UpgradeGravityField when view.Number("wallet Quark") >= EnoughToDeliver:
                Do(new FlyToFieldStep(HotSpotFieldTypeEnum.Gravity), new WaitStep(1), new PressStep("UpgradeButton"), new WaitStep(0.8), new PressStep("CreateButton"), new WaitStep(0.8));
                break;
            case MissionTypeEnum.BuildCorrect when view.Number("wallet Quark") >= EnoughToDeliver:
                Do(PlayWords.Step(["fly", "to", $"{mission.TargetMissionStructureType}"])!, new WaitStep(2.5));
                break;
        }
    }

    private void Do(params ReadOnlySpan<IPlayStep> steps)
    {
        foreach (var step in steps) _steps.Enqueue(step);
    }

    private static bool IsRewardWaiting(QuestManager quests) => quests.GetQuestDataList().Exists(static quest =>
        quest is { Locked: false, Claimed: false } && (quest.Completed || quest.MissionDataList.Exists(static mission => mission is { IsCompleted: true, IsClaimed: false })));

    /// <summary>
    /// Each goal may have its own button of this name, so the search starts from the first visible
    /// goal that is ready. Null if there is none.
    /// </summary>
    private static Button? FindClaim(PlayView view) => view.Get<WindowsModel>().GetWindow(WindowTypeEnum.QuestWindow)!.Object
        .GetAllInChildren<Goal>().FirstOrDefault(static goal => goal is { State: GoalStateEnum.Ready, Object.ActiveInTree: true })?.Object.Find<Button>("ClaimButton");
}
