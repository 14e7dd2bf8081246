namespace Corvamere.Engine.Tests;

public sealed class WindowPlaceTest
{
    [Theory]
    [InlineData(1920, 1080, 160, 90, 1600, 900, false)]
    [InlineData(1280, 720, 0, 0, 1280, 720, true)]
    [InlineData(1366, 768, 0, 0, 1366, 768, true)]
    [InlineData(2560, 1440, 400, 200, 1600, 900, false)]
    public void A_window_stays_within_its_display(int width, int height, int x, int y, int fittingWidth, int fittingHeight, bool isMaximised)
    {
        var corner = new Vector2(100, 50);
        var fitting = new WindowPlace(x + 100, y + 50, 1600, 900, false, false).Within(corner, new Vector2(width, height));
        Assert.Equal(new WindowPlace(x + 100, y + 50, fittingWidth, fittingHeight, false, isMaximised), fitting);
        Assert.Equal(fitting, (fitting with { X = 5000, Y = -700 }).Within(corner, new Vector2(width, height)) with { X = fitting.X, Y = fitting.Y });
    }
}
