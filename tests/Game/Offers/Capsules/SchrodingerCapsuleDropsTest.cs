namespace Quenvell.Tests;

public sealed class SchrodingerCapsuleDropsTest
{
    private const ResourceTypeEnum Capsule = ResourceTypeEnum.SchrodingerCapsuleBlueprint;

    [Theory]
    [InlineData(false, BlueprintTypeEnum.Carbon12)]
    [InlineData(true, BlueprintTypeEnum.H2S)]
    public void The_first_blueprint_is_the_one_that_the_latest_machine_begins_with(bool hasMixer, BlueprintTypeEnum expected)
    {
        using var game = new PlayedGame();
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest013Mission02)!.IsCompleted = hasMixer;
        Assert.Equal([expected], Drawn(game).OfType<BlueprintDropRewardData>().Select(static drop => drop.BlueprintType).Distinct());
    }

    [Theory]
    [InlineData("", "Quark", "Sodium23")]
    [InlineData("Quark Nucleon", "Quark Nucleon", "Carbon13 Nitrogen14 Sodium23")]
    [InlineData("Nucleon Hydrogen Helium", "Nucleon Hydrogen Helium", "Hydrogen2 Nitrogen14 Oxygen16 Carbon13 Sodium23")]
    public void A_capsule_contains_known_resources_and_useful_recipes(string known, string resources, string recipes)
    {
        using var game = new PlayedGame();
        foreach (var first in (BlueprintTypeEnum[])[BlueprintTypeEnum.Carbon12, BlueprintTypeEnum.H2S]) game.Fire(new BlueprintUnlockSignal(first));
        foreach (var resource in known.Split(' ', StringSplitOptions.RemoveEmptyEntries)) game.Pay(Enum.Parse<ResourceTypeEnum>(resource), 1);
        var drops = Drawn(game).FindAll(static drop => !drop.IsTreasure);
        Assert.Equal(resources.Split(' ').Order(), drops.OfType<ResourceDropRewardData>().Select(static drop => $"{drop.ResourceType}").Distinct().Order());
        Assert.Equal(
            recipes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(),
            drops.OfType<BlueprintDropRewardData>().Select(static drop => $"{drop.BlueprintType}").Distinct().Order());
        Assert.All(drops.OfType<ResourceDropRewardData>(), static drop => Assert.Equal(0, drop.Count % 100));
    }

    /// <summary>Only golden capsules contain this recipe, but the player can research it.</summary>
    [Fact]
    public void A_player_with_plenty_of_everything_finds_what_their_research_lacks()
    {
        using var game = new PlayedGame();
        foreach (var recipe in game.Get<BlueprintManager>().Blueprints)
            if (recipe.MainProduct != ResourceTypeEnum.Phosphorus32) game.Fire(new BlueprintUnlockSignal(recipe.Type));

        foreach (var entry in game.Get<SchrodingerCapsuleResourceRewardSO>().AvailableResourceRewards) game.Pay(entry.ResourceType, 1_000_000);
        var drops = Drawn(game).ToLookup(static drop => drop is BlueprintDropRewardData);
        Assert.All(drops[true], static drop => Assert.Equal((ResourceTypeEnum.Phosphorus32, true), (drop.ResourceType, drop.IsTreasure)));
        Assert.Contains("100 phosphorus-31\n<small>Phosphorus-32 is made of it</small>", drops[false].Select(static drop => drop.DisplayText));
        Assert.All(drops[false], static drop => Assert.NotEmpty(drop.Note));
    }

    [Fact]
    public void A_golden_capsule_is_rare_and_holds_more_and_a_treasure()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.Quark, 1);
        var drops = Drawn(game).ToLookup(static drop => drop.IsTreasure);
        Assert.InRange(drops[true].Count(), 5, 30);
        var quarks = drops[false].OfType<ResourceDropRewardData>().Select(static drop => drop.Count).Order().ToArray();
        Assert.Equal(3 * quarks[0], quarks[^1]);
    }

    [Fact]
    public void A_player_whose_suit_is_expensive_finds_levels_of_all_kinds_in_golden_capsules()
    {
        using var game = new PlayedGame();
        var upgrades = game.Get<UpgradesManager>();
        foreach (var (upgrade, levels) in game.Get<UpgradesConfigurationSO>().Upgrades)
        {
            var cheap = levels.AdvanceLevelCosts.Count(static cost => cost < 50_000);
            for (var level = 1; level < cheap; level++) game.Do(() => upgrades.Raise(upgrade));
        }

        var owned = upgrades.CountLevels().Owned;
        var treasures = Drawn(game).Where(static drop => drop.IsTreasure).Take(5).ToList();
        Assert.Equal(5, treasures.OfType<UpgradeDropRewardData>().DistinctBy(static level => level.Upgrade).Count());
        Assert.Contains(treasures, static level => level.Remark == "Saves you 50k quarks");
        game.Pay(Capsule, 1);
        game.Do(() => Assert.True(game.Get<SchrodingerCapsuleManager>().TryOpen(Capsule, [treasures[0]])));
        Assert.Equal(owned + 1, upgrades.CountLevels().Owned);
    }

    [Theory]
    [InlineData(BlueprintTypeEnum.NaCl)]
    [InlineData(BlueprintTypeEnum.H2S)]
    public void No_capsule_contains_a_recipe_that_is_being_researched(BlueprintTypeEnum type)
    {
        using var game = new PlayedGame();
        var sought = game.Get<BlueprintManager>().GetBlueprintSO(type)!;
        foreach (var recipe in game.Get<SchrodingerCapsuleBlueprintRewardsSO>().AvailableBlueprintList)
            if (recipe != sought.Type) game.Fire(new BlueprintUnlockSignal(recipe));

        game.Build(StructureTypeEnum.ResearchStationStructure);
        var research = game.Get<ResearchStationManager>();
        foreach (var (resource, amount) in research.CostOf(sought, 1)) game.Pay(resource, amount + 1);
        Assert.Contains(type, Recipes());
        game.Do(() => Assert.True(research.TryStart(sought)));
        Assert.DoesNotContain(type, Recipes());

        IEnumerable<BlueprintTypeEnum> Recipes() => Drawn(game).OfType<BlueprintDropRewardData>().Select(static drop => drop.BlueprintType);
    }

    [Fact]
    public void Capsules_contain_nothing_of_which_the_player_has_plenty()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.Quark, 1_000_000);
        game.Pay(ResourceTypeEnum.Nucleon, 1);
        var common = Drawn(game).OfType<ResourceDropRewardData>().Where(static drop => !drop.IsTreasure);
        Assert.Equal(ResourceTypeEnum.Nucleon, Assert.Single(common.Select(static drop => drop.ResourceType).Distinct()));
    }

    [Fact]
    public void All_blueprints_that_capsules_hold_exist()
    {
        using var game = new PlayedGame();
        Assert.All(
            game.Get<SchrodingerCapsuleBlueprintRewardsSO>().AvailableBlueprintList, type => Assert.NotNull(game.Get<BlueprintManager>().GetBlueprintSO(type)));
    }

    [Fact]
    public void A_golden_capsule_that_the_player_leaves_closed_stays_golden()
    {
        using var game = new PlayedGame();
        game.Pay(Capsule, 1);
        while (!IsGolden()) game.Fire(new SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum.Remove, Capsule, 1));
        Assert.True(IsGolden());
        game.Restart();
        Assert.True(IsGolden());

        bool IsGolden() => game.Get<SchrodingerCapsuleDrops>().Draw(Capsule)[^1].IsTreasure;
    }

    /// <summary>Returns what 200 capsules hold, without paying it.</summary>
    private static List<BaseDropRewardData> Drawn(PlayedGame game)
    {
        var drops = new List<BaseDropRewardData>();
        for (var i = 0; i < 200; i++)
        {
            drops.AddRange(game.Get<SchrodingerCapsuleDrops>().Draw(Capsule));
            game.Fire(new SchrodingerCapsuleOperationSignal(CollectionOperationTypeEnum.Remove, Capsule, 1));
        }

        return drops;
    }
}
