/*
 * Sums up wallet, load, spending and experience, either from the running game or from save files,
 * so that both can be compared with what Books calculated. Spending and total experience are not
 * stored as such; they are derived from upgrade levels, structures and the player's level. Both
 * ways share the same helpers, so equal states give equal texts.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Quenvell.Tests;

/// <summary>What a player has, and where it comes from. Two accounts are equal if their texts are.</summary>
internal sealed record Account
{
    public Dictionary<ResourceTypeEnum, double> Wallet { get; init; } = [];

    public Dictionary<ResourceTypeEnum, int> Load { get; init; } = [];

    /// <summary>Total that was spent on upgrades and buildings.</summary>
    public double Spent { get; set; }

    public int Experience { get; set; }

    /// <summary>
    /// Leaves out the load, which lets Books.FindFault tell a lost payment from a lost load and
    /// allow less time for the payment.
    /// </summary>
    public string WalletText => $"{Text(Wallet)}; spent {Spent}; experience {Experience}";

    /// <summary>Reads the account from the running game.</summary>
    public static Account Of(PlayView view) => new()
    {
        Wallet = new(view.Get<ResourcesMediator>().GetPlayerResources()),
        Load = view.Get<PlayerStorageManager>().GetLoad(),
        Spent = PriceOf(view, view.Get<UpgradesManager>().GetUpgradeLevel) + DeliveredTo(view, view.Get<StructureManager>().GetDataFromSave()),
        Experience = ExperienceOf(view, view.Get<ExperienceManager>().CurrentPlayerLevel, view.Get<ExperienceManager>().ExperienceRatio),
    };

    /// <summary>Reads the account that a game would have if it started with these files.</summary>
    public static Account Of(PlayView view, ISaveFiles files)
    {
        var store = new SaveStore(files, new SaveSettings(), view.Get<TimeProvider>(), NullLogger<SaveStore>.Instance);
        var upgrades = Read<Dictionary<UpgradeTypeEnum, int>>("Default", "UpgradesManager_upgradesDictionary");
        var level = Read<int>("Player", "PlayerProgress_currentPlayerLevel");
        // Without a saved wallet, a start has 3 Skipits; other missing entries count as empty or
        // 0.
        return new()
        {
            Wallet = Read<Dictionary<ResourceTypeEnum, double>>("Player", "ResourcesManager_resourcesDictionary") ?? new() { [ResourceTypeEnum.Skipits] = 3 },
            Load = Read<Dictionary<ResourceTypeEnum, int>>("Storage", "PlayerStorageManager_playerStorage") ?? [],
            Spent = PriceOf(view, upgrade => upgrades?.GetValueOrDefault(upgrade) ?? 0)
                + DeliveredTo(view, Read<List<StructureData>>("Structures", "StructureManager_structureDataList") ?? []),
            Experience = Read<int>("Player", "PlayerProgress_currentExperience") + ExperienceOf(view, level, 0),
        };

        T? Read<T>(string file, string key) => store.TryGet(file, key, typeof(T), out var value) ? (T?)value : default;
    }

    /// <summary>
    /// A record's with copies just the references, so without new dictionaries later changes would
    /// alter the pages already stored.
    /// </summary>
    public Account Copy() => this with { Wallet = new(Wallet), Load = new(Load) };

    public override string ToString() => $"wallet {WalletText}; load {Text(Load)}";

    /// <summary>
    /// Level 2 sums the first three costs, and level 0 already counts the first. This applies to
    /// either way of reading, so comparisons are unaffected.
    /// </summary>
    private static double PriceOf(PlayView view, Func<UpgradeTypeEnum, int> levelOf) =>
        view.Get<UpgradesConfigurationSO>().Upgrades.Sum(upgrade => upgrade.Value.AdvanceLevelCosts.Take(levelOf(upgrade.Key) + 1).Sum());

    /// <summary>
    /// A finished structure counts with its full price, whatever its own list holds; an unfinished
    /// one with what was delivered so far.
    /// </summary>
    private static int DeliveredTo(PlayView view, List<StructureData> structures) => structures.Sum(structure =>
        CollectionUtils.Sum(structure.IsBuilt ? view.Get<StructureManager>().GetStructureResources(structure.StructureType) : structure.Resources));

    /// <summary>
    /// Adds the requirements of the levels passed to the share of the current one. With
    /// requirements of 100 and 200 for levels 0 and 1, level 1 at 0.25 gives 100 + 50 = 150.
    /// </summary>
    private static int ExperienceOf(PlayView view, int level, float part)
    {
        var requirements = view.Get<LevelProgressSO>().LevelRequirements;
        return requirements.Where(requirement => requirement.Key < level).Sum(static requirement => requirement.Value)
            + (int)MathF.Round(part * requirements[level]);
    }

    /// <summary>
    /// Zeros are dropped and the rest is sorted, so neither an emptied entry nor the order of
    /// insertion makes accounts differ.
    /// </summary>
    private static string Text<T>(Dictionary<ResourceTypeEnum, T> amounts) where T : INumber<T> =>
        string.Join(
            ", ", amounts.Where(static amount => !T.IsZero(amount.Value)).OrderBy(static amount => amount.Key)
                .Select(static amount => $"{amount.Key} {amount.Value}"));
}
