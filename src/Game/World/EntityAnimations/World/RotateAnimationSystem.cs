/*
 * Turns each entity by a small rotation per frame, built from its axis, its speed and the frame
 * time.
 */
namespace Quenvell.Game.ECS;

[RunsIn(SystemGroup.LateSimulation), After<MoveAnimationSystem>, Reads<RotateAnimationComponentData>, Writes<Transform>]
public sealed class RotateAnimationSystem(World world, GameTime time) : IWorldSystem
{
    private readonly Query _turned = world.Query<RotateAnimationComponentData, Transform>();

    public void Update()
    {
        foreach (var archetype in _turned)
        {
            var animations = archetype.Span<RotateAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < animations.Length; i++)
            {
                // One angle per axis in radians: a speed of 1 and a frame of 0.02 seconds give
                // 0.02 on each axis set to 1.
                var angles = animations[i].RotationAxis * (animations[i].RotationSpeed * time.Delta);
                // In a quaternion product the right factor acts first, so the turn goes about x,
                // then y, then z. Another order gives another result when several axes are set.
                var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angles.Z)
                    * Quaternion.CreateFromAxisAngle(Vector3.UnitY, angles.Y) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, angles.X);
                // With the turn on the left, the axes are those of the space the rotation is given
                // in, not the entity's own turned axes. Normalizing keeps rounding errors from
                // building up over many frames.
                transforms[i].Rotation = Quaternion.Normalize(turn * transforms[i].Rotation);
            }
        }
    }
}
