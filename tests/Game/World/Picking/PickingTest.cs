/*
 * Places a graviton, casts one click straight down beside or over it, and counts the open-window
 * signals after a single tick.
 */
namespace Quenvell.Tests;

public sealed class PickingTest
{
    [Theory]
    [InlineData(0, 100, 1)]
    [InlineData(10, 100, 1)]
    [InlineData(13, 100, 0)]
    [InlineData(0, 1030, 0)] // A ray reaches only so far.
    public void A_click_on_a_graviton_opens_its_window(float aside, float height, int opened)
    {
        using var built = new BuiltGravitons();
        var graviton = built.Build(BuiltGravitons.Place);
        var windows = built.Game.Listen<GravitonOpenWindowSignal>();
        var from = graviton.WorldPosition + new Vector3(aside, height, 0);
        // The start is shifted along X only, so 10 aside still hits and 13 misses.
        built.Game.Do(() => built.Game.Get<InputAdapter>().SelectObject(new Ray(from, -Vector3.UnitY)));
        built.Game.Tick();
        Assert.Equal(opened, windows.Count);
    }
}
