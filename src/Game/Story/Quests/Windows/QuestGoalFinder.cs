namespace Quenvell.UI;

/// <summary>Chooses what the quest button shows: a waiting reward, otherwise the next mission or a choice, and after the last mission a loose end.</summary>
public sealed class QuestGoalFinder(
    QuestManager quests, QuestRewards rewards, MissionGuide guide, MissionChoice choice, LooseEnds ends, ErrandTexts texts, WorkAtHand atHand,
    ArrivalHint hint, SignalBus signalBus)
{
    /// <summary>Grows with each change of a mission or a loose end.</summary>
    public int Changes => quests.Changes + ends.Changes;

    /// <param name="button">The quest button. Notes about the goal appear beside it.</param>
    public ShownGoal Find(Widget button)
    {
        var reward = rewards.FindWaiting();
        if (reward is { Quest: var quest, Mission: null }) return new ShownGoal(TellChapter(quest), 1, 1, IsReached: true);
        if (reward is null && choice.IsDue)
            return new ShownGoal("What comes first?", 0, 1, IsReached: false, "Not enough for all: choose", Begin: ShowQuests);
        return (reward?.Mission ?? guide.FindNext()) is { } mission ? Describe(mission, button) : FindLooseEnd(button);
    }

    private ShownGoal Describe(MissionData data, Widget button)
    {
        var mission = data.Settings;
        if (data.HasReward) return new ShownGoal(data.Stage?.Title ?? mission.FinalTitle, 1, 1, IsReached: true);
        var progress = texts.CountProgress(data);
        var (note, work) = FindNote(mission.Errand);
        var way = work is null ? FindWay(button) : ("", work);
        if (way is { Button.Length: > 0 } step) note = $"Press \"{step.Button}\"";
        if (note.Length == 0 && atHand.IsSiteFree) note = "Choose a site by its colour";
        if (note.Length == 0 && progress is { AtHand: > 0, HasAll: true }) note = "You have enough: fly there";
        if (note.Length == 0 && data.NextPrize is > 0 and var prize) note = $"Next prize at {prize}";
        if (note.Length == 0 && progress.Target == 1) note = TellChapter(quests.GetQuestDataList().Find(quest => quest.MissionDataList.Contains(data))!);
        return new ShownGoal(
            mission.MissionTitle, progress.Value, progress.Target, IsReached: false, note, AtHand: progress.AtHand, Stock: progress.Stock,
            Begin: way?.Begin, IsAtHand: way is { Button.Length: > 0 }, LeadsOnWay: work is null);
    }

    private ShownGoal FindLooseEnd(Widget button)
    {
        if (ends.FindUnpaid() is { } done)
            return new ShownGoal(ends.FindStage(done)?.Title ?? done.Name, 1, 1, IsReached: true, "See your reward", IsLooseEnd: true);
        var left = ends.Find();
        if (ends.IsEndingDue) return new ShownGoal(left.Name, 1, 1, IsReached: true, "See the ending", IsLooseEnd: true, Begin: ShowEnding);
        var (note, work) = left.Errand is { } errand ? FindNote(errand) : ("", atHand.Find(left)?.Begin);
        var way = work is null ? FindWay(button) : ("", work);
        if (way is { Button.Length: > 0 } step) note = $"Press \"{step.Button}\"";
        if (note.Length == 0 && ends.FindStage(left) is { } stage) note = $"Next prize at {stage.Value}";
        return new ShownGoal(
            left.Name, left.Done, left.All, IsReached: false, note, IsLooseEnd: true, Begin: way?.Begin,
            IsAtHand: way is { Button.Length: > 0 }, LeadsOnWay: work is null);
    }

    /// <summary>
    /// Returns what the player can do for their goal at once, what they wait for, or what they lack, and what a press does for it. That is null if they have to
    /// go somewhere first. What they can do during a long wait stands on the signpost.
    /// </summary>
    private (string Text, Action? Begin) FindNote(Errand errand)
    {
        if (atHand.Find(errand) is var (note, begin)) return (note, begin);
        if (texts.TellWait(errand) is { Length: > 0 } wait) return (wait, null);
        return (texts.TellMissing(errand) is { Length: > 0 } missing ? missing : texts.TellFirstStep(errand), null);
    }

    /// <summary>Returns what takes the player nearer to their goal, and the text of the button there that they press next, if there is one.</summary>
    private (string Button, Action Begin)? FindWay(Widget button) => atHand.FindWay() is { } flight ? ("", flight) : hint.Find(button);

    private string TellChapter(QuestData quest) =>
        $"Chapter {quests.GetQuestDataList().IndexOf(quest) + 1}: {quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle}";

    private void ShowQuests() => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));

    private void ShowEnding() => signalBus.Fire<GameStatementSignal>();
}
