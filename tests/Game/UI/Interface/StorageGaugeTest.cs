/*
 * Checks that a storage gauge made from its XML layout turns a fill ratio into a percentage text,
 * a no-space bar and a ring whose four quarters fill in turn.
 */
namespace Quenvell.Tests;

public sealed class StorageGaugeTest
{
    [Theory]
    [InlineData(0.25f, "25%", false, 1, 0, 0, 0)]
    [InlineData(0.6f, "60%", false, 1, 1, 0.4f, 0)]
    [InlineData(0.999f, "99%", true, 1, 1, 1, 0.996f)]
    [InlineData(1.2f, "120%", false, 1, 1, 1, 1)]
    public void Quarters_fill_one_after_the_other(float ratio, string text, bool isFull, float first, float second, float third, float fourth)
    {
        using var game = new PlayedGame();
        var gauge = game.Make<SceneObject>("Interface/StorageGauge.xml");
        gauge.Get<GenericStorageVisualizationController>()!.UpdateView(ratio);

        Assert.Equal((text, isFull), (gauge.Find<Label>("CurrentCapacityText").Text, gauge.Find("CurrentCapacityNoSpaceBar")!.Active));
        var shown = gauge.Find<QuarterRing>("CurrentCapacityFill").Ratio;
        // Each quarter covers a fourth of the ring, so 0.6 gives the third (0.6 - 0.5) / 0.25 =
        // 0.4, and 0.999 gives the last 0.996.
        Assert.Equal([first, second, third, fourth], Enumerable.Range(0, 4).Select(quarter => MathF.Round(QuarterRing.QuarterFill(shown, quarter), 3)));
    }
}
