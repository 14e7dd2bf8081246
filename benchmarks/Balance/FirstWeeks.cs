using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Tests;

namespace Corvamere.Benchmarks;

/// <summary>
/// Somebody who does what the game shows him, twice a day for half an hour, and an hour on the first day. Tells when he reaches something:
/// the day, and the minutes that he has played.
/// </summary>
internal sealed class FirstWeeks
{
    private const int Hour = 3600;
    private const int HoursApart = 8;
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
    private readonly string _folder = Directory.CreateTempSubdirectory("weeks-").FullName;
    private readonly Books _books = new();
    private bool _areBooksOpen;
    private Moment _now;
    private long _ticks;
    private Dictionary<string, double>? _before;
    private double _lastNews;

    /// <param name="days">The last day on which he plays.</param>
    /// <param name="keptIn">A folder in which the game stays as it is after each day, as day-1, day-2 and so on.</param>
    /// <param name="after">He has played so many days before, and goes on from what was kept.</param>
    public FirstWeeks(int days, string? keptIn = null, int after = 0)
    {
        if (after > 0) Copy(DayIn(keptIn!, after), _folder);
        var seconds = Enumerable.Range(0, after * 2).Sum(SecondsOf);
        (_ticks, _lastNews) = ((long)seconds * GameTime.TicksPerSecond, seconds / 60);
        for (var session = after * 2; session < days * 2 && !_reached.ContainsKey(LastQuest); session++)
        {
            Play(session);
            if (keptIn is not null && session % 2 == 1) Copy(_folder, DayIn(keptIn, session / 2 + 1));
        }

        Directory.Delete(_folder, true);
    }

    public const string LastQuest = "quest 15";

    /// <summary>Null for what he has not reached.</summary>
    public Moment? this[string goal] => _reached.TryGetValue(goal, out var moment) ? moment : null;

    /// <summary>Minutes of play without a mission, a level, a purchase or a find, and when they ended.</summary>
    public (double Minutes, Moment End) LongestWait { get; private set; }

    /// <summary>What the books and the game did not agree upon, and missions that were paid twice.</summary>
    public int Faults { get; private set; }

    private static string DayIn(string folder, int day) => Path.Combine(folder, $"day-{day}");

    private static int SecondsOf(int session) => session < 2 ? Hour : Hour / 2;

    private void Play(int session)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance, _folder) { TicksEachPicture = 60 };
        host.Clock.Advance(TimeSpan.FromHours(24 * (session / 2) + HoursApart * (session % 2)));
        _now = _now with { Day = session / 2 + 1 };
        using var play = new Playthrough(host, NullLoggerFactory.Instance, new GameOptions { Installers = [new BookkeeperInstaller(_books)] }, "") { Watched = Watch };
        play.Play($"begin\nfollow story {SecondsOf(session)}\nquit");
    }

    private void Watch(PlayView view)
    {
        if (_ticks++ % GameTime.TicksPerSecond != 0) return;
        if (view.Pilot is not null) CheckBooks(Account.Of(view), view.Get<LevelProgressSO>().LevelRequirements.Values.SkipLast(1).Sum());
        _now = _now with { Minutes = _ticks / 60d / GameTime.TicksPerSecond };
        foreach (var (name, _) in Goals.Where(goal => !_reached.ContainsKey(goal.Name) && goal.IsReached(view))) Note(name);
        var news = FindNews(view);
        if (_before is not null && news.Where(found => found.Value != _before.GetValueOrDefault(found.Key)).Select(static found => found.Key).ToList() is [_, ..] changed)
        {
            var wait = _now.Minutes - _lastNews;
            if (wait > LongestWait.Minutes) LongestWait = (wait, _now);
            if (wait > LongWait) Tell($"waited {wait:0} min for {string.Join(", ", changed)}");
            _lastNews = _now.Minutes;
            foreach (var name in changed.Where(static name => name[0] is 'l' or 'q')) Note(name);
        }

        _before = news;
    }

    private void CheckBooks(Account found, int highest)
    {
        var booked = _books.Now with { Spent = found.Spent, Experience = Math.Min(_books.Now.Experience, highest) };
        if (_areBooksOpen && booked.ToString() != found.ToString())
        {
            Faults++;
            Tell($"THE BOOKS SAY {booked}\nTHE GAME SAYS {found}");
        }
        else if (_areBooksOpen)
        {
            return;
        }

        _areBooksOpen = true;
        _books.Begin(found);
    }

    /// <summary>All that he has claimed, bought, built and found, each with its number.</summary>
    private static Dictionary<string, double> FindNews(PlayView view)
    {
        var quests = view.Get<QuestManager>();
        var news = new Dictionary<string, double>
        {
            [$"level {view.Number("level")}"] = 1,
            ["upgrade"] = Enum.GetValues<UpgradeTypeEnum>().Sum(upgrade => view.Get<UpgradesManager>().GetUpgradeLevel(upgrade)),
            ["building"] = view.Get<StructureManager>().GetDataFromSave().Count(static structure => structure.IsBuilt),
            ["field"] = view.Get<GenericFieldsManager>().GetHotSpotDataArray().Sum(static field => field.HotSpot.ParticlesCapacity),
            ["resource"] = view.Get<ResourcesMediator>().GetPlayerDiscoveredResources()!.Count,
            ["graviton"] = view.Get<GravitonManager>().GravitonDataList.Sum(static graviton => graviton.ConnectedConveyorUID.Length > 0 ? 2 : 1),
            ["planet"] = view.Number("planets"),
            ["people"] = view.Get<CivilizationMediator>().GetDataFromSave()!.Count,
            [$"quest {view.Number("quests")}"] = 1,
        };
        foreach (var mission in quests.GetQuestDataList().SelectMany(static quest => quest.MissionDataList).Where(static mission => mission.IsClaimed))
            news[$"quest: {quests.GetMissionFromSO(mission.MissionIDTypeEnum)!.MissionTitle}"] = 1;
        return news;
    }

    private void Note(string what)
    {
        _reached[what] = _now;
        Tell(what);
    }

    private void Tell(string what) => Console.WriteLine($"day {_now.Day}, {_now.Minutes:0} min: {what}");

    private static void Copy(string from, string to)
    {
        if (Directory.Exists(to)) Directory.Delete(to, true);
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}

/// <summary>A day, counted from 1, and the minutes played until then.</summary>
internal readonly record struct Moment(int Day, double Minutes);
