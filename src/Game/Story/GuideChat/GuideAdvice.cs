namespace Quenvell.Game;

/// <summary>What the guide says to somebody who doesn't know what to do: the one thing that comes next, and what he can do while that has to wait.</summary>
public sealed class GuideAdvice(
    QuestManager quests, MissionGuide guide, ErrandPlaces places, ErrandTexts texts, PeopleErrands errands, UnmetPeoples unmet, LooseEnds ends,
    Pastimes pastimes, NextWork work, WorkAtHand atHand, SignalBus signalBus)
{
    /// <summary>His answers are short.</summary>
    private const int MostPastimes = 2;

    private bool IsRewardWaiting => quests.IsRewardWaiting || (quests.IsStoryTold && ends.FindUnpaid() is not null);

    /// <summary>Empty when there is nothing left.</summary>
    public string Tell()
    {
        if (IsRewardWaiting) return "First claim your reward, at the upper left.";
        var (next, wait) = FindNext();
        if (next.Length == 0) return TellPastimes();
        return wait.Length == 0 ? next : $"{next} {wait}. {TellPastimes()}".TrimEnd();
    }

    /// <summary>What can be done besides.</summary>
    public string TellPastimes() => string.Join(' ', pastimes.Tell().Take(MostPastimes));

    /// <summary>Takes the player to what comes next, or to where he chooses that.</summary>
    public void SetOut()
    {
        if (!IsRewardWaiting && work.FindAim() is { } aim)
        {
            atHand.SetOut(aim);
            return;
        }

        signalBus.Fire(new CloseAllWindowsSignal());
        signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.QuestWindow, State = true });
    }

    private (string Next, string Wait) FindNext()
    {
        if (guide.FindNext() is { } next && quests.GetMissionFromSO(next.MissionIDTypeEnum) is { } mission)
        {
            var guest = mission.MissionTypeEnum == MissionTypeEnum.CreateCivilization && errands.Wanted is { } wanted ? $" {unmet.TellWishes(wanted)}" : "";
            return ($"\"{mission.MissionTitle}\"{TellLayer(mission)}: {mission.MissionDescription}{guest}", texts.TellWait(mission.Errand));
        }

        return quests.IsStoryTold && ends.Find() is { IsNone: false } end
            ? ($"\"{end.Name}\": {end.Describe()}", end.Errand is { } errand ? texts.TellWait(errand) : "")
            : ("", "");
    }

    private string TellLayer(MissionSO mission) =>
        GuideDirections.TellLayer(places.Find(mission)?.Layer ?? default) is { Length: > 0 } layer ? $", {layer.ToLowerInvariant()}" : "";
}
