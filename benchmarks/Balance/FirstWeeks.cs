using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Tests;

namespace Corvamere.Benchmarks;

/// <summary>Simulates a player who does what the game shows. They play twice a day for half an hour, and for an hour each time on the first day.</summary>
internal sealed class FirstWeeks
{
    public const string LastQuest = "quest 15";

    private const int Hour = 3600;
    private const int HoursApart = 8;

    /// <summary>The number of days after which a player who hasn't reached the last quest gives up.</summary>
    private const int Longest = 25;

    private static readonly ResourceTypeEnum[] Basics =
        [ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron, ResourceTypeEnum.Hydrogen];

    /// <summary>The upgrades in the upgrades window.</summary>
    private static readonly UpgradeTypeEnum[] Upgrades =
    [
        UpgradeTypeEnum.StorageCapacity, UpgradeTypeEnum.FlyingSpeed, UpgradeTypeEnum.CollectRadius, UpgradeTypeEnum.PlayerHealth,
        UpgradeTypeEnum.OfflineTimeInMinutes,
    ];

    private readonly string _folder = Directory.CreateTempSubdirectory("weeks-").FullName;
    private readonly Books _books = new();
    private bool _areBooksOpen;
    private bool _hasBegun;
    private bool _isMorning;
    private int _disagreements;
    private int _day;
    private long _ticks;

    /// <param name="days">The last day on which the player plays. Null to end with the last quest.</param>
    /// <param name="keptIn">Folder for a copy of the save after each day, named day-1, day-2 and so on.</param>
    /// <param name="after">Number of days that were already played. The save after that day is loaded from the folder.</param>
    public FirstWeeks(int? days, string? keptIn, int after)
    {
        if (after > 0) Copy(DayIn(keptIn!, after), _folder);
        _ticks = Enumerable.Range(0, after * 2).Sum(SecondsOf) * (long)GameTime.TicksPerSecond;
        for (var session = after * 2; session < (days ?? Longest) * 2 && (days is not null || Diary[LastQuest] is null); session++)
        {
            Play(session);
            if (keptIn is not null && session % 2 == 1) Copy(_folder, DayIn(keptIn, _day));
        }

        Directory.Delete(_folder, true);
    }

    public Diary Diary { get; } = new();

    public MissionCalendar Missions { get; } = new();

    /// <summary>Mornings on which the player couldn't pay for any upgrade.</summary>
    public int PoorMornings { get; private set; }

    /// <summary>Number of differences between the books and the game, plus the number of missions that were paid twice.</summary>
    public int Faults => _disagreements + _books.PaidTwice.Count;

    private static string DayIn(string folder, int day) => Path.Combine(folder, $"day-{day}");

    private static int SecondsOf(int session) => session < 2 ? Hour : Hour / 2;

    private void Play(int session)
    {
        _day = session / 2 + 1;
        _isMorning = session % 2 == 0;
        using var host = new HeadlessHost(NullLoggerFactory.Instance, _folder) { TicksEachPicture = 60 };
        host.Clock.Advance(TimeSpan.FromHours(24 * (session / 2) + HoursApart * (session % 2)));
        _hasBegun = false;
        var options = new GameOptions { Installers = [new BookkeeperInstaller(_books)] };
        using var play = new Playthrough(host, NullLoggerFactory.Instance, options, "") { Watched = Watch };
        play.Play($"begin\nfollow story {SecondsOf(session)}\nquit");
    }

    private void Watch(PlayView view)
    {
        var now = new Moment(_day, ++_ticks / 60d / GameTime.TicksPerSecond);
        if (!_hasBegun && view.Get<OfflineManager>().IsOfflineCalculated) Begin(view, now); // Must happen before the player buys anything.
        if (_ticks % GameTime.TicksPerSecond != 1) return;
        if (view.Pilot is not null) CheckBooks(view, now);
        Diary.Look(view, now);
        Missions.Look(view, now);
    }

    /// <summary>Notes what the player can afford at the beginning of a session.</summary>
    private void Begin(PlayView view, Moment now)
    {
        _hasBegun = true;
        var affordable = Array.FindAll(Upgrades, view.CanBuy);
        if (affordable.Length == 0 && _isMorning && now.Day > 1) PoorMornings++;
        Diary.Tell(
            now, "begins with " + string.Join(", ", Basics.Select(resource => $"{view.Get<ResourcesMediator>().ReturnResourceValue(resource):0} {resource}")));
        Diary.Tell(now, affordable.Length == 0 ? "can pay no upgrade" : "can pay " + string.Join(", ", affordable));
        var towns = view.Get<CivilizationManager>();
        Diary.Tell(now, $"can grant a wish in {towns.GetDataFromSave().Count(town => CanGrant(view, town))} towns");
    }

    /// <summary>Whether the player has what one of the open wishes asks for.</summary>
    private static bool CanGrant(PlayView view, CivilizationData town) => view.Get<CivilizationManager>().GetLevel(town) is { } level
        && level.CivilizationBasicTasksSO.Index().Any(wish => !CivilizationManager.IsGranted(town, wish.Index)
            && view.Get<ResourcesMediator>().CheckIfPlayerHasRequiredResource(wish.Item.DeliveryResourceType, wish.Item.Value));

    private void CheckBooks(PlayView view, Moment now)
    {
        var found = Account.Of(view);
        var highest = view.Get<LevelProgressSO>().LevelRequirements.Values.SkipLast(1).Sum();
        var booked = _books.Now with { Spent = found.Spent, Experience = Math.Min(_books.Now.Experience, highest) };
        if (_areBooksOpen && booked.ToString() == found.ToString()) return;
        if (_areBooksOpen)
        {
            _disagreements++;
            Diary.Tell(now, $"THE BOOKS SAY {booked}\nTHE GAME SAYS {found}");
        }

        _areBooksOpen = true;
        _books.Begin(found);
    }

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
