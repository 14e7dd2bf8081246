/*
 * Checks that PhysicsSpace brings a thrown box to rest and accepts the removal of a solid that is
 * already gone. Each test steps its own space by hand, at 30 steps a second.
 */
using Corvamere.Bake;

namespace Quenvell.Tests;

public sealed class PhysicsSpaceTest
{
    [Fact]
    public void A_thrown_die_comes_to_rest_on_one_of_its_sides()
    {
        using var table = new PhysicsSpace(new Vector3(0, -20, 0));
        // The wall is 1 thick and centred at -0.5, so its top is at 0 and a resting die of size 1
        // has its centre at 0.5.
        table.AddWall(new Vector3(40, 1, 40), new Transform(new Vector3(0, -0.5f, 0)));
        var die = table.AddBox(Vector3.One, new Transform(new Vector3(0, 4, 0)));
        die.Velocity = new Velocity(new Vector3(3, 0, 1), new Vector3(5, 7, 3));

        table.Step(1 / 30f);
        Assert.False(die.IsAtRest());
        // Ends early once the die rests; 270 steps are nine seconds, so a die that never settles
        // fails the test instead of hanging it.
        for (var i = 0; i < 270 && !die.IsAtRest(); i++) table.Step(1 / 30f);

        Assert.True(die.IsAtRest());
        Assert.Equal(0.5f, die.Place.Position.Y, 0.02f);
    }

    [Fact]
    public void A_solid_can_be_removed_twice()
    {
        using var table = new PhysicsSpace(new Vector3(0, -20, 0));
        var die = table.AddBox(Vector3.One, new Transform(new Vector3(0, 4, 0)));
        table.Remove(die);
        table.Remove(die);
        table.Step(1 / 30f);
    }
}
