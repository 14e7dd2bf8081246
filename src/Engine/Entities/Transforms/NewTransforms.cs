namespace Corvamere.Engine;

/// <summary>Lets what is new start its life where it stands once all systems have run.</summary>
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
