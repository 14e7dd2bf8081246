namespace Quenvell.Game;

/// <summary>
/// What the guide says to somebody who doesn't know what to do: the mission that comes next and where, or else who could come, and what can be done besides.
/// </summary>
public sealed class GuideAdvice(
    QuestManager quests, MissionGuide guide, ErrandPlaces places, ErrandTexts texts, PeopleErrands errands, UnmetPeoples unmet, Pastimes pastimes)
{
    /// <summary>His answers are short.</summary>
    private const int MostPastimes = 2;

    /// <summary>Empty when there is nothing left.</summary>
    public string Tell() => string.Join(' ', Sentences());

    private IEnumerable<string> Sentences()
    {
        if (quests.IsRewardWaiting) yield return "First claim your reward, behind the flag.";
        if (guide.FindNext() is { } next && quests.GetMissionFromSO(next.MissionIDTypeEnum) is { } mission)
        {
            yield return $"\"{mission.MissionTitle}\"{TellLayer(mission)}: {mission.MissionDescription}";
            if (mission.MissionTypeEnum == MissionTypeEnum.CreateCivilization && errands.Wanted is { } wanted) yield return unmet.TellWishes(wanted);
            if (texts.TellWait(mission.Errand) is { Length: > 0 } wait) yield return $"{wait}.";
        }
        else if (errands.Wanted is { } kind)
        {
            yield return unmet.TellWishes(kind);
        }

        foreach (var pastime in pastimes.Tell().Take(MostPastimes)) yield return pastime;
    }

    private string TellLayer(MissionSO mission) =>
        GuideDirections.TellLayer(places.Find(mission)?.Layer ?? default) is { Length: > 0 } layer ? $", {layer.ToLowerInvariant()}" : "";
}
