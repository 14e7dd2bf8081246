/*
 * Checks that MoveAnimationComponentData swings a position around its middle, starting upwards or
 * downwards.
 */
namespace Quenvell.Tests;

public sealed class MoveAnimationTest
{
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_thing_goes_to_the_point_then_opposite_and_back(float up)
    {
        var animation = new MoveAnimationComponentData(new Vector3(0, up, 0), middle: new Vector3(5, 0, 0));
        var heights = new List<float>();
        var position = new Vector3(5, 0, 0);
        for (var tick = 1; tick <= 80; tick++)
        {
            position = animation.Move(position, 0.0625f);
            // Sixteen ticks of 0.0625 make one second, so five heights are taken. Multiplying by
            // up lets both directions share one expected list.
            if (tick % 16 == 0) heights.Add(position.Y * up);
        }

        Assert.Equal([1, 0, -1, 0, 1], heights);
        Assert.Equal(5, position.X);
    }
}
