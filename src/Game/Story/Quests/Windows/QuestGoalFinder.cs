namespace Quenvell.UI;

/// <summary>Chooses what the quest button shows: a waiting reward, otherwise the next mission or a choice, and after the last mission a loose end.</summary>
public sealed class QuestGoalFinder(
    QuestManager quests, QuestRewards rewards, MissionGuide guide, MissionChoice choice, LooseEnds ends, ErrandTexts texts, WorkAtHand atHand,
    BoostedWork boosted, ArrivalHint hint, GuidedWay way, SiteApproach approach, EndingQuiet quiet, SignalBus signalBus)
{
    /// <summary>Grows with each change of a mission or a loose end.</summary>
    public int Changes => quests.Changes + ends.Changes;

    /// <summary>Whether the next claim leads to the ending.</summary>
    public bool IsEndingNext => quests.IsEndingNext;

    public ShownGoal Find()
    {
        if (quests.IsEndingNext) return Reward("Every quest is done", "Claim, and see the ending");
        var reward = rewards.FindWaiting();
        if (reward is { Quest: var quest, Mission: null }) return Reward(TellChapter(quest));
        if (reward is null && choice.IsDue) return new ShownGoal("What comes first?", 0, 1, "Not enough for all: choose") { Begin = ShowQuests };
        return (reward?.Mission ?? guide.FindNext()) is { } mission ? Describe(mission) : FindLooseEnd();
    }

    private static ShownGoal Reward(string title, string note = "Claim your reward") => new(title, 1, 1, note) { IsReached = true };

    private ShownGoal Describe(MissionData data)
    {
        var mission = data.Settings;
        if (data.HasReward) return Reward(data.Stage?.Title ?? mission.FinalTitle);
        var progress = texts.CountProgress(data);
        var goal = new ShownGoal(mission.MissionTitle, progress.Value, progress.Target) { AtHand = progress.AtHand, Stock = progress.Stock };
        goal = Lead(goal, mission.Errand, atHand.Find(mission.Errand));
        if (goal.Note.Length > 0) return goal;
        if (atHand.IsSiteFree) return goal with { Note = "Choose a site by its colour" };
        if (progress is { AtHand: > 0, HasAll: true })
            return goal with { Note = approach.IsBeside(way.Goal) ? "Fly onto it to build it" : "You have enough: fly there" };
        if (data.NextPrize is > 0 and var prize) return goal with { Note = $"Next prize at {prize}" };
        return progress.Target == 1 ? goal with { Note = TellChapter(quests.GetQuestDataList().Find(quest => quest.MissionDataList.Contains(data))!) } : goal;
    }

    private ShownGoal FindLooseEnd()
    {
        if (!quiet.IsOn && ends.FindUnpaid() is { } done) return Reward(ends.FindStage(done)?.Title ?? done.Name, "See your reward") with { IsLooseEnd = true };
        var end = ends.Find();
        if (ends.IsEndingDue) return Reward(end.Name, "See the ending") with { IsLooseEnd = true, Begin = signalBus.Fire<GameStatementSignal> };
        var goal = Lead(new ShownGoal(end.Name, end.Done, end.All), end.Errand, atHand.Find(end));
        if (goal.Note.Length == 0 && end.TellStep?.Invoke() is { } step) goal = goal with { Note = step };
        return goal.Note.Length == 0 && ends.FindStage(end) is { } stage && !ends.IsUnpaid(end) ? goal with { Note = $"Next prize at {stage.Value}" } : goal;
    }

    /// <summary>Adds the player's next step, and what a press on the quest button does for it.</summary>
    /// <param name="work">What they can do from anywhere, if there is something.</param>
    private ShownGoal Lead(ShownGoal goal, Errand? errand, (string Note, Action Begin)? work)
    {
        var isBoosted = boosted.IsBefore(errand);
        if (!isBoosted && work is var (offer, begin)) return goal with { Note = offer, Begin = begin };
        // In space, the sign at the goal doesn't tell why the player should go there.
        var meanwhile = isBoosted || way.Goal is { Kind: not SpaceGoalEnum.None } ? way.Goal?.Meanwhile : null;
        goal = goal with { Site = atHand.SiteAhead };
        goal = meanwhile is { Length: > 0 } ? TellBeside(meanwhile) : goal with { Note = errand is { } next ? Tell(next) : "" };
        if (atHand.FindWay() is { } flight) return goal with { Begin = flight };
        if (hint.Find() is not var (button, show)) return goal;
        if (button.Length == 0) return goal with { Begin = show };
        // The button must not look like a step of a mission that has to wait.
        var note = way.Goal?.Meanwhile switch { null => $"Press \"{button}\"", "" => $"Meanwhile, press \"{button}\"", var words => words };
        return TellBeside(note) with { Begin = show, IsHint = true };

        ShownGoal TellBeside(string note) => goal with { Note = note, TimeLeft = errand is { } awaited ? texts.TellTimeLeft(awaited) : "" };
    }

    /// <summary>Says what the player waits for, what they lack, or what they do first. What they can do during a long wait stands on the signpost.</summary>
    private string Tell(Errand errand) =>
        texts.TellWait(errand) is { Length: > 0 } wait ? wait
        : texts.TellMissing(errand) is { Length: > 0 } missing ? missing
        : texts.TellFirstStep(errand);

    private string TellChapter(QuestData quest) =>
        $"Chapter {quests.GetQuestDataList().IndexOf(quest) + 1}: {quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle}";

    private void ShowQuests() => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
}
