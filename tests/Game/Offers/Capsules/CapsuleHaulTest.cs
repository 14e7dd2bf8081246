namespace Quenvell.Tests;

public sealed class CapsuleHaulTest
{
    [Fact]
    public void The_best_finds_come_first_and_equal_ones_are_added()
    {
        var haul = new CapsuleHaul();
        haul.Add([Find(ResourceTypeEnum.Hydrogen, 100), Find(ResourceTypeEnum.Iron, 200)]);
        haul.Add([Find(ResourceTypeEnum.Helium, 100) with { IsGolden = true }, Find(ResourceTypeEnum.Iron, 300) with { Note = "Somebody wishes for it" }]);
        haul.Add([Find(ResourceTypeEnum.Iron, 100), Recipe]);

        Assert.Equal("1 golden and 2 other capsules held", haul.Title);
        Assert.Equal(
            [ResourceTypeEnum.H2S, ResourceTypeEnum.Iron, ResourceTypeEnum.Helium, ResourceTypeEnum.Hydrogen],
            haul.Finds.Select(static find => find.ResourceType));
        Assert.Equal("Iron 600\n<small>Somebody wishes for it</small>", haul.Finds[1].DisplayText);
        Assert.Equal(haul.Finds.Take(3), haul.Highlights);
    }

    [Fact]
    public void Even_common_finds_have_a_highlight()
    {
        var haul = new CapsuleHaul();
        haul.Add([Find(ResourceTypeEnum.Hydrogen, 100), Find(ResourceTypeEnum.Iron, 200)]);
        Assert.Single(haul.Highlights);
    }

    private static BlueprintDropRewardData Recipe => new()
    {
        BlueprintType = BlueprintTypeEnum.H2S, ResourceType = ResourceTypeEnum.H2S, Name = "", VisualPrefab = "", Light = "",
    };

    private static ResourceDropRewardData Find(ResourceTypeEnum resource, double count) =>
        new() { ResourceType = resource, Count = count, VisualPrefab = "", Light = "" };
}
