namespace Quenvell.Tests;

public sealed class GatheringFocusTest
{
    [Fact]
    public void What_the_player_can_take_outshines_the_rest()
    {
        var focus = new GatheringFocus();
        var (near, far) = (new Vector3(110, 3, 100), new Vector3(300, 0, 100));
        Assert.Equal(1, focus.At(far)); // Nobody gathers.

        focus.Set(new Vector3(100, 12, 100), reach: 20, room: 1);
        Assert.Equal(1, focus.At(near));
        Assert.InRange(focus.At(far), 0.1f, 0.5f);

        focus.Set(new Vector3(100, 12, 100), reach: 20, room: 0);
        Assert.InRange(focus.At(near), focus.At(far), 0.7f);
    }
}
