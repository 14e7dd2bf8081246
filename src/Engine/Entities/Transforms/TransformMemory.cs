namespace Corvamere.Engine;

/// <summary>Remembers all transforms at the start of the tick, before systems change them.</summary>
public sealed class TransformMemory(World world) : ITickStep
{
    private readonly Query _all = world.Query<Transform, PreviousTransform>();

    public TickStage Stage => TickStage.Input;

    public void Run()
    {
        foreach (var archetype in _all)
        {
            var transforms = archetype.Span<Transform>();
            var previous = archetype.Span<PreviousTransform>();
            for (var i = 0; i < transforms.Length; i++) previous[i].Value = transforms[i];
        }
    }
}
