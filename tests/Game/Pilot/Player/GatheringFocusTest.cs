/*
 * Checks how brightly particles are drawn for a gathering player, depending on reach, free room
 * and the preferred resource, where 1 is full brightness.
 */
namespace Quenvell.Tests;

public sealed class GatheringFocusTest
{
    [Fact]
    public void Particles_that_the_player_can_collect_are_the_brightest()
    {
        var focus = new GatheringFocus();
        var (near, far) = (new Vector3(110, 3, 100), new Vector3(300, 0, 100));
        Assert.Equal(1, focus.At(far, ResourceTypeEnum.Quark)); // The player isn't gathering.

        focus.Set(new Vector3(100, 12, 100), reach: 20, room: 1);
        Assert.Equal(1, focus.At(near, ResourceTypeEnum.Quark));
        Assert.InRange(focus.At(far, ResourceTypeEnum.Quark), 0.1f, 0.8f);

        focus.Set(new Vector3(100, 12, 100), reach: 20, room: 0);
        // With no room, even near particles are dimmed, but never below the far ones.
        Assert.InRange(focus.At(near, ResourceTypeEnum.Quark), focus.At(far, ResourceTypeEnum.Quark), 0.7f);

        focus.Set(new Vector3(100, 12, 100), reach: 20, room: 0, preferred: ResourceTypeEnum.Nucleon);
        Assert.Equal(1, focus.At(near, ResourceTypeEnum.Nucleon));
    }
}
