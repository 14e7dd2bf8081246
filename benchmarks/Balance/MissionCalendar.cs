namespace Corvamere.Benchmarks;

/// <summary>
/// Records which kinds of missions are paid on each day, and how long a mission is the only one. <c>None</c> stands for the reward of a whole
/// quest. A larger universe counts like a mission, since it shows the player something new.
/// </summary>
internal sealed class MissionCalendar
{
    private const double LongAlone = 15;

    private readonly SortedDictionary<int, HashSet<MissionTypeEnum>> _kinds = [];
    private readonly HashSet<MissionIDTypeEnum> _paid = [];
    private int _quests;
    private int _areaLevel;
    private bool _hasLooked;
    private (MissionIDTypeEnum Mission, double Since) _alone;

    /// <summary>Days on which nothing was claimed.</summary>
    public int EmptyDays => _kinds.Count(static day => day.Value.Count == 0);

    /// <summary>Days with no other kinds of missions than the day before.</summary>
    public int DaysAlike => _kinds.Values.Zip(_kinds.Values.Skip(1)).Count(static days => days.Second.Count > 0 && days.Second.IsSubsetOf(days.First));

    /// <summary>Longest time in minutes in which only one mission was open.</summary>
    public double LongestAlone { get; private set; }

    public void Look(PlayView view, Moment now)
    {
        var quests = view.Get<QuestManager>();
        var today = _kinds.TryGetValue(now.Day, out var known) ? known : _kinds[now.Day] = [];
        var missions = quests.GetQuestDataList().Where(static quest => !quest.Locked).SelectMany(static quest => quest.MissionDataList).ToList();
        LookAtMissions(missions, today);

        var claimed = quests.GetQuestDataList().Count(static quest => quest.Claimed);
        if (_hasLooked && claimed > _quests) today.Add(MissionTypeEnum.None);
        _quests = claimed;
        var area = view.Get<PlayableAreaManager>().CurrentStructureLevel;
        if (_hasLooked && area > _areaLevel) today.Add(MissionTypeEnum.ExpandArea);
        _areaLevel = area;
        _hasLooked = true;
        TimeAlone(quests, missions, now);
    }

    private void LookAtMissions(List<MissionData> missions, HashSet<MissionTypeEnum> today)
    {
        foreach (var mission in missions.Where(mission => mission.IsClaimed && _paid.Add(mission.MissionIDTypeEnum)))
        {
            if (_hasLooked) today.Add(mission.Settings.MissionTypeEnum);
        }
    }

    private void TimeAlone(QuestManager quests, List<MissionData> missions, Moment now)
    {
        var only = missions.FindAll(static mission => !mission.IsCompleted) is [var last] ? last.MissionIDTypeEnum : MissionIDTypeEnum.None;
        var since = _alone.Mission == MissionIDTypeEnum.None ? 0 : now.Minutes - _alone.Since;
        LongestAlone = Math.Max(LongestAlone, since);
        if (only == _alone.Mission) return;
        if (since > LongAlone) Diary.Tell(now, $"had only \"{quests.GetMissionFromSO(_alone.Mission)!.MissionTitle}\" for {since:0} min");
        _alone = (only, now.Minutes);
    }
}
