/*
 * Advances each entity that has a move animation and a transform by one frame, leaving the path
 * and the turning at its ends to the component's Move.
 */
namespace Quenvell.Game.ECS;

[RunsIn(SystemGroup.LateSimulation), After<CollectAnimationSystem>, Writes<MoveAnimationComponentData>, Writes<Transform>]
public sealed class MoveAnimationSystem(World world, GameTime time) : IWorldSystem
{
    private readonly Query _moved = world.Query<MoveAnimationComponentData, Transform>();

    public void Update()
    {
        foreach (var archetype in _moved)
        {
            var animations = archetype.Span<MoveAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            // Move flips the direction inside the component, so it must be called on the span
            // element itself; on a copy the entity would never turn back. With a destination of
            // (3, 0, 0), a duration of 2 and a frame of 0.1 seconds, the step is 0.3.
            for (var i = 0; i < animations.Length; i++) transforms[i].Position = animations[i].Move(transforms[i].Position, time.Delta);
        }
    }
}
