/*
 * Checks that the arrow's strength follows the distance to its goal, first the origin, then a
 * custom point, until an empty signal resets it.
 */
namespace Quenvell.Tests;

public sealed class PlayerArrowTest
{
    [Theory]
    [InlineData(25, 0)]
    [InlineData(40, 0.5)]
    [InlineData(60, 1)]
    public void The_arrow_fades_near_its_goal(float distance, float strength)
    {
        using var player = new PlayerInWorld();
        var arrow = player.Shown.GetInChildren<PlayerArrowController>()!;
        // The height of 10 here and of 0 below give the same strength, so only the distance along
        // the ground counts.
        Assert.Equal(strength, arrow.StrengthAt(new Vector3(distance, 10, 0)), 0.001f);

        var lesson = new Vector3(0, 0, 200);
        player.Game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = lesson });
        Assert.Equal((lesson, strength), (arrow.TargetPosition, MathF.Round(arrow.StrengthAt(lesson - new Vector3(distance, 0, 0)), 3)));
        player.Game.Fire(new SetPlayerArrowDirectionSignal());
        Assert.Equal(Vector3.Zero, arrow.TargetPosition);
    }
}
