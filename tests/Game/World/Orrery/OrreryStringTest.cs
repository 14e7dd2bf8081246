/*
 * Moves a pilot along the x axis past the radius of a string: Touch must report a crossing in
 * either direction, but neither a move on one side nor a jump of 70 across it.
 */
namespace Quenvell.Tests;

public sealed class OrreryStringTest
{
    [Theory]
    [InlineData(-0.5f, 0.5f, true)]
    [InlineData(0.5f, -0.5f, true)]
    [InlineData(0.2f, 0.9f, false)]
    [InlineData(-30, 40, false)] // The pilot was moved there without flying.
    public void A_string_sounds_when_the_pilot_crosses_it(float before, float now, bool sounds)
    {
        var one = new OrreryString(3);
        Assert.Equal(sounds, one.Touch(new Vector3(one.Radius + before, 0, 0), new Vector3(one.Radius + now, 0, 0), time: 1));
    }
}
