namespace Corvamere.Engine;

/// <summary>Gives each new entity a previous transform equal to its current one, after all systems have run.</summary>
public sealed class NewTransforms(World world) : ITickStep
{
    private readonly Query _new = world.Query<Transform>().Without<PreviousTransform>();

    public TickStage Stage => TickStage.World;

    public void Run()
    {
        if (_new.IsEmpty) return;
        foreach (var entity in _new.InOrder()) world.Add(entity, new PreviousTransform { Value = world.Get<Transform>(entity) });
    }
}
