/*
 * Flies one pilot motion in 48 directions, a second of ticks each, and checks that the head still
 * faces the camera's side.
 */
namespace Quenvell.Tests;

public sealed class PilotMotionTest
{
    /// <summary>Direction from the ground to the camera.</summary>
    private static readonly Vector3 ToCamera = Vector3.Normalize(new Vector3(-1, 1.8f, -1));

    [Fact]
    public void The_face_is_visible_in_every_direction_of_flight()
    {
        var motion = new PilotMotion();
        for (var direction = 0; direction < 48; direction++)
        {
            // Steps of 2.4 rad, about 137 degrees, make each new direction a sharp turn from the
            // pose that the last one left.
            var (x, z) = MathF.SinCos(direction * 2.4f);
            for (var tick = 0; tick < 60; tick++) motion.Tick(Vector3.Zero, new Vector3(x, 0, z) * 60);
            var face = Vector3.Transform(Vector3.UnitZ, motion.Now.Rotation * motion.Now.Limbs.Head);
            Assert.True(Vector3.Dot(face, ToCamera) > 0.1f, $"He turns away at {direction * 2.4f} rad: {Vector3.Dot(face, ToCamera)}.");
        }
    }
}
