/*
 * Checks which way round an obstacle WayAround picks when the sign already had a shift to one
 * side.
 */
namespace Quenvell.Tests;

public sealed class WayAroundTest
{
    private static readonly Box Area = new(0, 0, 1600, 900), Sign = Box.Around(new Vector2(800, 450), 200, 40);

    [Theory]
    [InlineData(750, -150, -150)]
    [InlineData(750, 150, 150)]
    [InlineData(350, -550, 150)]
    public void A_sign_stays_on_its_side_unless_the_other_is_much_nearer(int leftEdge, int last, int expected)
    {
        // The obstacle is as high as the area, so only left and right remain. The sign spans 700
        // to 900. With a left edge of 750 both ways are 150 long and the last side wins; with 350
        // the left way is 550 long, so the sign changes over to 150 on the right.
        var way = WayAround.Find([new Box(leftEdge, 0, 850 - leftEdge, 900)], Area, Sign, new Vector2(last, 0), new Vector2(600));
        Assert.Equal(expected, way!.Value.X);
    }
}
