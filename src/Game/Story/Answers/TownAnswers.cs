/*
 * Answers questions about peoples, their homes and their wishes. Nearly all results are constant
 * and say that nobody is awaited and nothing is open. The exceptions are TownWishes.CanGrant and
 * GoodTrades.IsCallFrom, which pass the question on to CivilizationManager, and
 * UnmetPeoples.PriceOf, which reads the data of the people.
 */
namespace Quenvell.Game;

#pragma warning disable CA1822, RCS1163, IDE0060
// Fixed answers to what the guide still asks about towns. This file goes with the guide.

public sealed class UnmetPeoples
{
    /// <summary>
    /// Fits the searches below: all peoples count as met, so FindAll and FindStrangers are empty
    /// and FindNext has no arrival to report.
    /// </summary>
    public bool AreAllMet => true;

    public bool CanCome(PlanetData planet) => false;

    public bool CanStrangersCome(PlanetData planet) => false;

    public IEnumerable<CivilizationSO> FindAll() => [];

    public IEnumerable<CivilizationSO> FindStrangers() => [];

    public (CivilizationSO Kind, ResourceTypeEnum Resource)? FindDelayed(Dictionary<ResourceTypeEnum, int> price) => null;

    public PlanetData? FindFormingHome(CivilizationSO kind) => null;

    public PlanetData? FindHome(CivilizationSO kind) => null;

    public Arrival? FindNext() => null;

    /// <summary>
    /// Each call creates two new lists, so a caller may change them without affecting others. They
    /// are empty but never null.
    /// </summary>
    public (List<PlanetData> OfStrangers, List<PlanetData> OfKnown) FindOpenHomes() => ([], []);

    public (string Name, bool IsThere) NamePlanet(CivilizationSO kind) => ("", false);

    public string TellWishes(CivilizationSO kind) => "";

    /// <summary>
    /// Takes the upgrade price of the first element, so a people whose array is empty makes this
    /// throw.
    /// </summary>
    public static Dictionary<ResourceTypeEnum, int> PriceOf(CivilizationSO kind) => kind.CivilizationElementDataArray[0].ResourcesUpgrade;
}

public sealed record Arrival(CivilizationSO Kind, PlanetData Home, double SecondsLeft);

public sealed class HomelessPeoples
{
    public PlanetSO? FindHome(CivilizationSO kind, PlanetData place) => null;

    public bool HasRoom(CivilizationSO kind, PlanetData place) => false;
}

public sealed class FutureHomes
{
    public PlanetData? Find(CivilizationSO kind) => null;
}

public sealed class TownWishes(CivilizationManager towns)
{
    public bool CanGrant(CivilizationData town) => towns.CanGrant(town);

    /// <summary>
    /// The reward and the least amount don't enter the result, which equals that of the overload
    /// without them.
    /// </summary>
    public bool CanGrant(CivilizationData town, ResourceTypeEnum reward, double least = 0) => towns.CanGrant(town);

    public int CountWanted(ResourceTypeEnum product) => 0;

    public CivilizationData? FindNextMetropolis() => null;

    public (CivilizationSO People, CivilizationBasicTaskSO Wish)? FindOffer(ResourceTypeEnum reward) => null;

    public IEnumerable<CivilizationBasicTaskSO> FindOpen(CivilizationData town) => [];

    /// <summary>
    /// Empty rather than null, so callers can loop over it without a check. The same holds for the
    /// overload that takes a town.
    /// </summary>
    public IEnumerable<(CivilizationData Town, CivilizationBasicTaskSO Wish)> FindOpen() => [];

    public CivilizationBasicTaskSO? GetNext(CivilizationData town, int index) => null;

    public bool HasOpen(CivilizationData town) => false;
}

public sealed class GoodTrades(CivilizationManager towns)
{
    /// <summary>
    /// Gives the same result as TownWishes.CanGrant for the town, since both ask the same manager
    /// method.
    /// </summary>
    public bool IsCallFrom(CivilizationData town) => towns.CanGrant(town);

    public bool IsCheapIn(CivilizationData town) => false;
}

public sealed class AwaitedHomes
{
    public bool IsLastNeed(CivilizationSO kind) => false;

    public string Tell(CivilizationSO kind) => "";

    public string TellInShort(CivilizationSO kind) => "";
}

public sealed class TownStages
{
    /// <summary>
    /// True for each people, which agrees with TownWishes.FindNextMetropolis: it returns null, so
    /// no metropolis is left to work towards.
    /// </summary>
    public bool HasMetropolis(CivilizationTypeEnum people) => true;

    public static int DeliveriesTo(CivilizationData town) => 0;
}

public sealed class TownPromises
{
    public MissionWait? FindWait(bool isForMetropolis) => null;
}

public sealed class MakingAdvice
{
    public SettlingStep? Find(ResourceTypeEnum resource, int missing) => null;
}

/// <summary>
/// Only the text is required. Go is null by default, so whoever runs it has to check it first.
/// </summary>
public sealed record SettlingStep(string Text, Action? Go = null, bool IsClosed = false, bool IsWindow = false);
