/*
 * Checks what the capsules can contain, by drawing 300 of them and looking at the kinds of finds.
 * Draw only returns the content and pays nothing, so the state of the game stays the same for all
 * 300. Results are made distinct and sorted before they are compared, as the order of the draws
 * doesn't matter.
 */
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
    public void The_first_blueprint_is_the_one_that_the_latest_machine_begins_with(bool hasMixer, string known, BlueprintTypeEnum? expected)
    {
        using var game = new PlayedGame();
        // The completed mission stands for owning the mixer. It makes H2S the first blueprint
        // instead of Carbon12, even if Carbon12 is known.
        game.Get<QuestMediator>().GetMissionByType(MissionIDTypeEnum.Quest013Mission02)!.IsCompleted = hasMixer;
        if (known.Length > 0) game.Fire(new BlueprintUnlockSignal(Enum.Parse<BlueprintTypeEnum>(known)));

        var drawn = Draw(game).OfType<BlueprintDropRewardData>().Select(static drop => drop.BlueprintType).Distinct().Order();
        // With an expected blueprint, no other may turn up in any of the 300 capsules. Null means
        // that the first one is known already; then the whole available list must turn up, the
        // known one included.
        Assert.Equal(expected is { } only ? [only] : game.Get<SchrodingerCapsuleBlueprintRewardsSO>().AvailableBlueprintList.Order(), drawn);
    }

    [Fact]
    public void Any_resource_can_come_and_grows_with_the_level_in_whole_hundreds()
    {
        using var game = new PlayedGame();
        Assert.Equal(
            game.Get<SchrodingerCapsuleResourceRewardSO>().AvailableResourceRewards.Select(static entry => entry.ResourceType).Order(),
            Draw(game).OfType<ResourceDropRewardData>().Select(static drop => drop.ResourceType).Distinct().Order());
        Assert.Equal((200, "Nucleon 200"), Nucleons());
        game.Fire(new ExperienceSignal { Experience = 1_000_000 });
        // The amount follows the level of the player: 200 nucleons at the start, and more than
        // 1000 after a million experience, still without a remainder when divided by 100.
        Assert.True(Nucleons() is { Count: > 1000 } drop && drop.Count % 100 == 0);

        (double Count, string Text) Nucleons() =>
            Draw(game).OfType<ResourceDropRewardData>().Where(static drop => drop.ResourceType == ResourceTypeEnum.Nucleon)
                .Select(static drop => (drop.Count, drop.DisplayText)).First();
    }

    /// <summary>Returns what 300 capsules hold, without paying it.</summary>
    private static List<BaseDropRewardData> Draw(PlayedGame game) =>
        [.. Enumerable.Range(0, 300).SelectMany(_ => game.Get<SchrodingerCapsuleDrops>().Draw(ResourceTypeEnum.SchrodingerCapsuleBlueprint))];
}
