using Microsoft.Extensions.Logging.Abstractions;

namespace Quenvell.Tests;

/// <summary>What a player has, and what he got it by. Two accounts are equal when their texts are.</summary>
internal sealed record Account
{
    public Dictionary<ResourceTypeEnum, double> Wallet { get; init; } = [];

    public Dictionary<ResourceTypeEnum, int> Load { get; init; } = [];

    /// <summary>On upgrades and buildings.</summary>
    public double Spent { get; set; }

    public int Experience { get; set; }

    public string WalletText => $"{Text(Wallet)}; spent {Spent}; experience {Experience}";

    /// <summary>What the game itself says.</summary>
    public static Account Of(PlayedGame game) => new()
    {
        Wallet = new(game.Get<ResourcesMediator>().GetPlayerResources()!),
        Load = game.Get<PlayerStorageManager>().GetLoad(),
        Spent = PriceOf(game, game.Get<UpgradesManager>().GetUpgradeLevel) + DeliveredTo(game, game.Get<StructureManager>().GetDataFromSave()),
        Experience = ExperienceOf(game, game.Get<ExperienceManager>().CurrentPlayerLevel, game.Get<ExperienceManager>().ExperienceRatio),
    };

    /// <summary>What a game that starts with these files would say.</summary>
    public static Account Of(PlayedGame game, ISaveFiles files)
    {
        var store = new SaveStore(files, new SaveSettings(), game.Host.Clock, NullLogger<SaveStore>.Instance);
        var upgrades = Read<Dictionary<UpgradeTypeEnum, int>>("Default", "UpgradesManager_upgradesDictionary");
        var level = Read<int>("Player", "PlayerProgress_currentPlayerLevel");
        return new()
        {
            Wallet = Read<Dictionary<ResourceTypeEnum, double>>("Player", "ResourcesManager_resourcesDictionary") ?? new() { [ResourceTypeEnum.Skipits] = 3 },
            Load = Read<Dictionary<ResourceTypeEnum, int>>("Storage", "PlayerStorageManager_playerStorage") ?? [],
            Spent = PriceOf(game, upgrade => upgrades?.GetValueOrDefault(upgrade) ?? 0)
                + DeliveredTo(game, Read<List<StructureData>>("Structures", "StructureManager_structureDataList") ?? []),
            Experience = Read<int>("Player", "PlayerProgress_currentExperience") + ExperienceOf(game, level, 0),
        };

        T? Read<T>(string file, string key) => store.TryGet(file, key, typeof(T), out var value) ? (T?)value : default;
    }

    public Account Copy() => this with { Wallet = new(Wallet), Load = new(Load) };

    public override string ToString() => $"wallet {WalletText}; load {Text(Load)}";

    private static double PriceOf(PlayedGame game, Func<UpgradeTypeEnum, int> levelOf) =>
        game.Get<UpgradesConfigurationSO>().Upgrades.Sum(upgrade => upgrade.Value.AdvanceLevelCosts.Take(levelOf(upgrade.Key) + 1).Sum());

    private static int DeliveredTo(PlayedGame game, List<StructureData> structures) => structures.Sum(structure =>
        CollectionUtils.Sum(structure.IsBuilt ? game.Get<StructureManager>().GetStructureResources(structure.StructureType) : structure.Resources));

    private static int ExperienceOf(PlayedGame game, int level, float part)
    {
        var requirements = game.Get<LevelProgressSO>().LevelRequirements;
        return requirements.Where(requirement => requirement.Key < level).Sum(static requirement => requirement.Value)
            + (int)MathF.Round(part * requirements[level]);
    }

    private static string Text<T>(Dictionary<ResourceTypeEnum, T> amounts) where T : INumber<T> =>
        string.Join(", ", amounts.Where(static amount => !T.IsZero(amount.Value)).OrderBy(static amount => amount.Key).Select(static amount => $"{amount.Key} {amount.Value}"));
}
