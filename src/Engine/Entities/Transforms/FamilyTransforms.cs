namespace Corvamere.Engine;

/// <summary>
/// Moves children along with their parents once all systems have run, and lets what is new start its life where it stands.
/// </summary>
public sealed class FamilyTransforms(World world) : ITickStep
{
    private readonly Query _children = world.Query<Parent, Transform>().WithDisabled();
    private readonly Query _new = world.Query<Transform>().Without<PreviousTransform>().WithDisabled();

    public TickStage Stage => TickStage.World;

    public void Run()
    {
        foreach (var archetype in _children)
        {
            var entities = archetype.Entities;
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < transforms.Length; i++) transforms[i] = world.PlaceOf(entities[i]);
        }

        if (_new.IsEmpty) return;
        foreach (var entity in _new.InOrder()) world.Add(entity, new PreviousTransform { Value = world.Get<Transform>(entity) });
    }
}
