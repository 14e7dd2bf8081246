/*
 * Turns successive looks at a running game into a log of firsts and waits. Look takes a snapshot
 * of numbers with FindNews, compares it with the one from the previous look and reports what
 * differs, while the goals are tested against the view itself. The first look has no snapshot to
 * compare with and sets the baseline. Looks have to come in order of time, since waits are
 * differences between their moments.
 */
namespace Corvamere.Benchmarks;

/// <summary>Records when a player reaches something new, and prints it at once.</summary>
internal sealed class Diary
{
    private const double LongWait = 10;

    private static readonly (string Name, Func<PlayView, bool> IsReached)[] Goals =
    [
        ("first building", static view => view.Get<StructureManager>().IsStructureBuilt(StructureTypeEnum.EntropyStructure)),
        ("atom layer", static view => view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Atom),
        ("first star", static view => view.Get<StarMediator>().GetDataFromSave() is [_, ..]),
        ("first planet", static view => view.Number("planets") > 0),
        ("first civilization", static view => view.Get<CivilizationMediator>().GetDataFromSave() is [_, ..]),
    ];

    private readonly Dictionary<string, Moment> _reached = [];
    private Dictionary<string, double>? _before;
    private Moment _lastNews;

    /// <summary>Returns null if the goal isn't reached yet.</summary>
    public Moment? this[string goal] => _reached.TryGetValue(goal, out var moment) ? moment : null;

    /// <summary>Longest time in minutes without a new mission, level, purchase or find.</summary>
    public double LongestWait { get; private set; }

    public static void Tell(Moment now, string what) => Console.WriteLine($"day {now.Day}, {now.Minutes:0} min: {what}");

    public void Look(PlayView view, Moment now)
    {
        var news = FindNews(view);
        // ToList is needed here: the filter reads _before when it runs, and _before is replaced
        // below. A key that the last snapshot lacks counts as 0, so going from level 4 to 5 yields
        // the new key "level 5" with 1 against 0. A key that vanishes, like "level 4", isn't
        // reported.
        var changed = news.Where(found => _before is not null && found.Value != _before.GetValueOrDefault(found.Key)).Select(static found => found.Key)
            .ToList();
        // Runs on the first look too, so goals that a loaded save has already met are noted with
        // the moment of that look.
        foreach (var (name, _) in Goals.Where(goal => !_reached.ContainsKey(goal.Name) && goal.IsReached(view))) Note(name, now);
        if (_before is null) _lastNews = now;
        _before = news;
        if (changed.Count == 0) return;
        // With news at minute 12 and then at 25 the wait is 13, which is above LongWait and gets
        // printed. A wait of 8 only counts towards LongestWait.
        var wait = now.Minutes - _lastNews.Minutes;
        if (wait > LongWait) Tell(now, $"waited {wait:0} min for {string.Join(", ", changed)}");
        LongestWait = Math.Max(LongestWait, wait);
        _lastNews = now;
        // Picks the level, larger universe and quest keys by their first letter. Counters such as
        // "upgrade" end a wait but aren't stored.
        foreach (var name in changed.Where(static name => name[0] is 'l' or 'q')) Note(name, now);
    }

    /// <summary>Everything that the player has claimed, bought, built and found, with its number.</summary>
    private static Dictionary<string, double> FindNews(PlayView view)
    {
        var quests = view.Get<QuestManager>();
        var news = new Dictionary<string, double>
        {
            [$"level {view.Number("level")}"] = 1,
            [$"quest {view.Number("quests")}"] = 1,
            [$"larger universe {view.Get<PlayableAreaManager>().CurrentStructureLevel}"] = 1,
            ["upgrade"] = Enum.GetValues<UpgradeTypeEnum>().Sum(upgrade => view.Get<UpgradesManager>().GetUpgradeLevel(upgrade)),
            ["building"] = view.Get<StructureManager>().GetDataFromSave().Count(static structure => structure.IsBuilt),
            ["field"] = view.Get<GenericFieldsManager>().GetHotSpotDataArray().Sum(static field => field.HotSpot.ParticlesCapacity),
            ["resource"] = view.Get<ResourcesMediator>().GetPlayerDiscoveredResources()!.Count,
            ["graviton"] = view.Get<GravitonManager>().GravitonDataList.Sum(static graviton => graviton.ConnectedConveyorUID.Length > 0 ? 2 : 1),
            ["recipe"] = view.Get<BlueprintManager>().GetAllUnlockedBlueprints().Count(),
            ["planet"] = view.Number("planets"),
            ["people"] = view.Get<CivilizationMediator>().GetDataFromSave()!.Count,
            ["order"] = view.Get<CivilizationMediator>().GetDataFromSave()!.Sum(static people => people.CivilizationTaskBasicData.Count),
        };
        foreach (var mission in quests.GetQuestDataList().SelectMany(static quest => quest.MissionDataList).Where(static mission => mission.IsClaimed))
            news[$"quest: {mission.Settings.MissionTitle}"] = 1;
        return news;
    }

    private void Note(string what, Moment now)
    {
        _reached[what] = now;
        Tell(now, what);
    }
}

/// <summary>A day, counted from 1, and the total minutes played.</summary>
internal readonly record struct Moment(int Day, double Minutes);
