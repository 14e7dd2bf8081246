namespace Quenvell.Game.ECS;

/// <summary>Runs all that goes to and fro.</summary>
[RunsIn(SystemGroup.LateSimulation), After<CollectAnimationSystem>, Writes<MoveAnimationComponentData>, Writes<Transform>, Writes<Parent>]
public sealed class MoveAnimationSystem(World world, GameTime time) : IWorldSystem
{
    private readonly Query _moved = world.Query<MoveAnimationComponentData, Transform>();

    public void Update()
    {
        foreach (var archetype in _moved)
        {
            var animations = archetype.Span<MoveAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            var parents = archetype.Has<Parent>() ? archetype.Span<Parent>() : [];
            for (var i = 0; i < animations.Length; i++)
            {
                ref var position = ref parents.IsEmpty ? ref transforms[i].Position : ref parents[i].Local.Position;
                position = animations[i].Move(position, time.Delta);
            }
        }
    }
}
