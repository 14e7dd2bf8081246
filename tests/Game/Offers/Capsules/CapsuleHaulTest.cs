/*
 * Checks how the finds of several capsules are merged into one summary. Each call of Add stands
 * for one capsule, and the haul then offers a title, treasures, other finds and highlights. The
 * helpers at the end build finds with only the values that matter here and leave the required
 * texts empty.
 */
namespace Quenvell.Tests;

public sealed class CapsuleHaulTest
{
    [Fact]
    public void Equal_finds_are_added_and_the_best_one_is_shown_last()
    {
        var haul = new CapsuleHaul();
        haul.Add([Find(ResourceTypeEnum.Hydrogen, 100), Find(ResourceTypeEnum.Iron, 200)]);
        // The same resource comes once as a common find and once as a treasure. The two must not
        // be merged: the 5 stay alone, while the common iron adds up to 200 + 300 + 100 = 600 and
        // keeps the note that only one of its parts had.
        haul.Add([Find(ResourceTypeEnum.Iron, 300) with { Note = "Somebody wishes for it" }, Find(ResourceTypeEnum.Iron, 5) with { IsTreasure = true }]);
        haul.Add([Find(ResourceTypeEnum.Iron, 100), Recipe]);

        Assert.Equal("From 3 capsules, 1 of them golden", haul.Title);
        Assert.Equal("5 iron", Assert.Single(haul.Treasures).DisplayText);
        Assert.Equal([ResourceTypeEnum.H2S, ResourceTypeEnum.Iron, ResourceTypeEnum.Hydrogen], haul.Others.Select(static find => find.ResourceType));
        Assert.Equal("600 iron\n<small>Somebody wishes for it</small>", haul.Others[1].DisplayText);
        // Highlights run the other way round than Others: iron, then the recipe, and the treasure
        // at the very end.
        Assert.Equal([haul.Others[1], haul.Others[0], haul.Treasures[0]], haul.Highlights);
    }

    [Fact]
    public void Even_common_finds_have_a_highlight()
    {
        var haul = new CapsuleHaul();
        haul.Add([Find(ResourceTypeEnum.Hydrogen, 100), Find(ResourceTypeEnum.Iron, 200)]);
        // Two common finds give one highlight, not two and not none.
        Assert.Single(haul.Highlights);
    }

    [Fact]
    public void Levels_of_the_same_upgrade_are_one_find()
    {
        var haul = new CapsuleHaul();
        haul.Add([Level(UpgradeTypeEnum.FlyingSpeed, 500)]);
        haul.Add([Level(UpgradeTypeEnum.PlayerHealth, 5)]);
        haul.Add([Level(UpgradeTypeEnum.FlyingSpeed, 700)]);
        // The two levels of flying speed become one find with 2 levels and a price of 500 + 700 =
        // 1200, although another upgrade came between them.
        Assert.Equal([(2, 1200), (1, 5)], haul.Treasures.Cast<UpgradeDropRewardData>().Select(static find => (find.Levels, find.Price)));
    }

    private static UpgradeDropRewardData Level(UpgradeTypeEnum upgrade, double price) => new()
    {
        Upgrade = upgrade, Price = price, IsTreasure = true, ResourceType = ResourceTypeEnum.None, Name = "", VisualPrefab = "", Light = "",
    };

    private static BlueprintDropRewardData Recipe => new()
    {
        BlueprintType = BlueprintTypeEnum.H2S, ResourceType = ResourceTypeEnum.H2S, Name = "", VisualPrefab = "", Light = "",
    };

    private static ResourceDropRewardData Find(ResourceTypeEnum resource, double count) =>
        new() { ResourceType = resource, Count = count, VisualPrefab = "", Light = "" };
}
