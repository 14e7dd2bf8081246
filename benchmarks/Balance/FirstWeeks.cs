using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Game;

namespace Corvamere.Benchmarks;

/// <summary>
/// Somebody who does what the game shows him, twice a day for half an hour, and an hour on the first day. Notes when he reaches something:
/// the day, and the minutes that he has played.
/// </summary>
internal sealed class FirstWeeks
{
    private const int Hour = 3600;
    private const int SecondsApart = 8 * Hour;
    private const int Day = 24 * Hour;

    private static readonly (string Name, Func<PlayView, bool> IsReached)[] Goals =
    [
        ("first building", static view => view.Get<StructureManager>().IsStructureBuilt(StructureTypeEnum.EntropyStructure)),
        ("atom layer", static view => view.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Atom),
        ("first star", static view => view.Get<StarMediator>().GetDataFromSave() is [_, ..]),
        ("first planet", static view => view.Number("planets") > 0),
        ("first civilization", static view => view.Get<CivilizationMediator>().GetDataFromSave() is [_, ..]),
    ];

    private readonly Dictionary<string, Moment> _reached = [];
    private readonly List<(Moment Moment, string What)> _events = [];
    private readonly SteppedClock _clock;
    private readonly DateTimeOffset _start;
    private long _ticks;
    private (double News, double Quests) _before;
    private double _lastNews;

    /// <param name="days">How long he has for the last quest.</param>
    public FirstWeeks(int days)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance) { TicksEachPicture = 60 };
        (_clock, _start) = (host.Clock, host.Clock.GetUtcNow());
        using var play = new Playthrough(host, NullLoggerFactory.Instance, new GameOptions(), "") { Watched = Watch };
        play.Play(string.Join('\n', Enumerable.Range(0, days * 2).SelectMany(Session)));
    }

    /// <summary>Null for what he has not reached.</summary>
    public Moment? this[string goal] => _reached.TryGetValue(goal, out var moment) ? moment : null;

    /// <summary>Minutes of play without a mission, a level, a purchase or a find, and when they ended.</summary>
    public (double Minutes, Moment End) LongestWait { get; private set; }

    public IReadOnlyList<(Moment Moment, string What)> Events => _events;

    private static IEnumerable<string> Session(int number)
    {
        var seconds = number < 2 ? Hour : Hour / 2;
        var pause = (number % 2 == 0 ? SecondsApart : Day - SecondsApart) - seconds;
        return ["begin", $"follow story {seconds}", "quit", $"away {pause / 60}", "start"];
    }

    private void Watch(PlayView view)
    {
        if (_ticks++ % GameTime.TicksPerSecond != 0) return;
        var now = new Moment((int)(_clock.GetUtcNow() - _start).TotalDays + 1, _ticks / 60d / GameTime.TicksPerSecond);
        foreach (var (name, _) in Goals.Where(goal => !_reached.ContainsKey(goal.Name) && goal.IsReached(view))) Note(name, now);
        var (news, quests) = (CountNews(view), view.Number("quests"));
        if (quests > _before.Quests) Note($"quest {quests}", now);
        if (news != _before.News)
        {
            if (now.Minutes - _lastNews > LongestWait.Minutes) LongestWait = (now.Minutes - _lastNews, now);
            _lastNews = now.Minutes;
        }

        _before = (news, quests);
    }

    /// <summary>All that he has claimed, bought, built and found.</summary>
    private static double CountNews(PlayView view) =>
        view.Get<QuestManager>().GetQuestDataList().Sum(static quest => quest.MissionDataList.Count(static mission => mission.IsClaimed))
        + view.Number("level")
        + Enum.GetValues<UpgradeTypeEnum>().Sum(upgrade => view.Get<UpgradesManager>().GetUpgradeLevel(upgrade))
        + view.Get<StructureManager>().GetDataFromSave().Count(static structure => structure.IsBuilt)
        + view.Get<GenericFieldsManager>().GetHotSpotDataArray().Sum(static field => field.HotSpot.ParticlesCapacity)
        + view.Get<ResourcesMediator>().GetPlayerDiscoveredResources()!.Count
        + view.Number("planets");

    private void Note(string what, Moment moment)
    {
        _reached[what] = moment;
        _events.Add((moment, what));
    }
}

/// <summary>A day, counted from 1, and the minutes played until then.</summary>
internal readonly record struct Moment(int Day, double Minutes);
