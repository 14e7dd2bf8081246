/*
 * Waits for the signal that a building is finished, moves its object there, notes the time and
 * starts the sparks. Draw derives the progress of two waves from that time alone, so a new signal
 * restarts them.
 */
namespace Quenvell.Game;

/// <summary>The effect when a site becomes a building: sparks fly, and a wave runs over the ground.</summary>
public sealed class StructureUnfolding : DrawnComponent
{
    private const float WaveSeconds = 0.9f;
    private const float WaveRadius = 60;

    private static readonly Vector3 Green = Light.FromColour(Palette.Green);

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly StructureEntities _structures = null!;
    [Service] private readonly WavePainter _waves = null!;
    [Service] private readonly GameTime _time = null!;

    private double _start = double.NegativeInfinity;

    public override void Draw(Frame frame)
    {
        // Before the first signal the age would be infinite. The cap makes it 10, which is about
        // 11 times the length of a wave.
        var age = (float)Math.Min(10, frame.Time - _start);
        var ground = Object.WorldPosition with { Y = 0.3f };
        _waves.Draw(frame, ground, WaveRadius, Green, 1.3f, age / WaveSeconds);
        // The second wave trails by 0.14 seconds. At age 0.05 its progress is still negative,
        // about -0.1.
        _waves.Draw(frame, ground, WaveRadius, Green, 0.7f, (age - 0.14f) / WaveSeconds);
    }

    protected override void Created() => _signalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);

    private void OnBuild(StructureBuildSignal signal)
    {
        // Skips buildings that have no entity in the current layer.
        if (!_structures.TryGet(signal.StructureType, out _)) return;
        Object.Jump(signal.WorldPosition + new Vector3(0, 6, 0));
        _start = _time.Elapsed;
        foreach (var sparks in Object.GetAllInChildren<ParticleEffect>()) sparks.Play();
    }
}
