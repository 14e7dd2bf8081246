/*
 * Sets each animated entity's scale from the game time rather than adding to it, so frame length
 * does not affect the path, and queues the component's removal once its time is over.
 */
namespace Quenvell.Game.ECS;

/// <summary>Runs scale animations and removes them when they are complete.</summary>
[RunsIn(SystemGroup.LateSimulation), After<RotateAnimationSystem>, Reads<EntityDoScaleAnimationComponentData>, Writes<Transform>]
public sealed class SimpleAnimationSystem(World world, GameTime time) : IWorldSystem
{
    private readonly Query _scaled = world.Query<EntityDoScaleAnimationComponentData, Transform>();

    public void Update()
    {
        foreach (var archetype in _scaled)
        {
            var animations = archetype.Span<EntityDoScaleAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < animations.Length; i++)
            {
                // The scale is written before the check for the end, so the last frame sets
                // exactly ToScale. A linear animation from 0 to 1 that starts at 10 and lasts 2
                // seconds gives 0.5 at 11, and at 12 gives 1 and is removed.
                transforms[i].Scale = animations[i].ScaleAt(time.Elapsed);
                // Removal waits for the playback point because taking a component away changes the
                // entity's archetype, whose spans this loop is still reading.
                if (animations[i].IsOver(time.Elapsed))
                    world.Commands(PlaybackPoint.EndSimulation).Remove<EntityDoScaleAnimationComponentData>(archetype.Entities[i]);
            }
        }
    }
}
