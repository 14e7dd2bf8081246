namespace Quenvell.Tests;

public sealed class SchrodingerCapsuleDropsTest
{
    [Theory]
    [InlineData(false, "", BlueprintTypeEnum.Carbon12)]
    [InlineData(false, "H2S", BlueprintTypeEnum.Carbon12)]
    [InlineData(true, "", BlueprintTypeEnum.H2S)]
    [InlineData(true, "Carbon12", BlueprintTypeEnum.H2S)]
    [InlineData(false, "Carbon12", null)]
    [InlineData(true, "H2S", null)]
    public void The_first_blueprints_are_those_that_collider_and_mixer_begin_with(bool isMixerNext, string known, BlueprintTypeEnum? expected)
    {
        using var game = new PlayedGame();
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest013Mission02)!.IsCompleted = isMixerNext;
        if (known.Length > 0) game.Fire(new BlueprintUnlockSignal(Enum.Parse<BlueprintTypeEnum>(known)));

        var drawn = Enumerable.Range(0, 300).SelectMany(_ => Draw(game)).OfType<BlueprintDropRewardData>().Select(static drop => drop.BlueprintType).ToHashSet();
        if (expected is { } only) Assert.Equal([only], drawn);
        else Assert.True(drawn.IsSubsetOf(game.Get<SchrodingerCapsuleBlueprintRewardsSO>().AvailableBlueprintList) && drawn.Count > 20);
    }

    [Fact]
    public void Each_resource_can_come_and_counts_whole_hundreds()
    {
        using var game = new PlayedGame();
        var drops = Enumerable.Range(0, 200).SelectMany(_ => Draw(game)).OfType<ResourceDropRewardData>().ToList();
        var pool = game.Get<SchrodingerCapsuleResourceRewardSO>().AvailableResourceRewards;
        Assert.Equal(pool.Select(static entry => entry.ResourceType).Order(), drops.Select(static drop => drop.ResourceType).Distinct().Order());
        Assert.Equal(200, drops.First(static drop => drop.ResourceType == ResourceTypeEnum.Nucleon).Count);
        Assert.Contains("Nucleon 200", drops.Select(static drop => drop.DisplayText));
    }

    [Fact]
    public void All_blueprints_that_capsules_hold_exist()
    {
        using var game = new PlayedGame();
        Assert.All(game.Get<SchrodingerCapsuleBlueprintRewardsSO>().AvailableBlueprintList, type => Assert.NotNull(game.Get<BlueprintManager>().GetBlueprintSO(type)));
    }

    private static IReadOnlyList<BaseDropRewardData> Draw(PlayedGame game) => game.Get<SchrodingerCapsuleDrops>().Draw(ResourceTypeEnum.SchrodingerCapsuleBlueprint);
}
