namespace Quenvell.Game;

/// <summary>The guide's advice for a player who doesn't know what to do: the next step, and what they can do while that has to wait.</summary>
public sealed class GuideAdvice(
    QuestManager quests, MissionGuide guide, ErrandPlaces places, ErrandTexts texts, GuestErrands guests, UnmetPeoples unmet, LooseEnds ends,
    Pastimes pastimes, NextWork work, WorkAtHand atHand, SignalBus signalBus)
{
    /// <summary>Keeps the guide's answers short.</summary>
    private const int MostPastimes = 2;

    private bool IsRewardWaiting => quests.IsRewardWaiting || (quests.IsStoryTold && ends.FindUnpaid() is not null);

    /// <summary>Returns an empty text if there is nothing left to do.</summary>
    public string Tell()
    {
        if (IsRewardWaiting) return "First claim your reward, at the upper left.";
        var (next, wait) = FindNext();
        if (next.Length == 0) return TellPastimes();
        return wait.Length == 0 ? next : $"{next} {wait}. {TellPastimes()}".TrimEnd();
    }

    /// <summary>Names a few things that can be done besides the missions.</summary>
    public string TellPastimes() => string.Join(' ', pastimes.Tell().Take(MostPastimes));

    /// <summary>Takes the player to what comes next, or opens the quest window if they have to claim or choose something there.</summary>
    public void SetOut()
    {
        if (!IsRewardWaiting && work.FindAim() is { } aim)
        {
            atHand.SetOut(aim);
            return;
        }

        signalBus.Fire<CloseAllWindowsSignal>();
        signalBus.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
    }

    private (string Next, string Wait) FindNext()
    {
        if (guide.FindNext()?.Settings is { } mission)
        {
            var guest = mission.MissionTypeEnum == MissionTypeEnum.CreateCivilization && guests.Wanted is { } wanted ? $" {unmet.TellWishes(wanted)}" : "";
            return ($"\"{mission.MissionTitle}\"{TellLayer(mission)}: {mission.MissionDescription}{guest}", texts.TellWait(mission.Errand));
        }

        return quests.IsStoryTold && ends.Find() is { IsNone: false } end
            ? ($"\"{end.Name}\": {end.Describe()}", end.Errand is { } errand ? texts.TellWait(errand) : "")
            : ("", "");
    }

    private string TellLayer(MissionSO mission) =>
        GuideDirections.TellLayer(places.Find(mission)?.Layer ?? default) is { Length: > 0 } layer ? $", {StringUtils.Uncapitalize(layer)}" : "";
}
