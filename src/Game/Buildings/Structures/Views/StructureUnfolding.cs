namespace Quenvell.Game;

/// <summary>The moment in which a site turns into a building: it springs open, sparks fly, and a wave runs over the ground.</summary>
public sealed class StructureUnfolding : DrawnComponent
{
    private const float WaveSeconds = 0.9f;
    private const float WaveRadius = 60;

    private static readonly Vector3 Green = Light.FromColour(Palette.Green);

    private SignalBus _signalBus = null!;
    private StructureEntities _structures = null!;
    private Material _wave = null!;
    private GameTime _time = null!;
    private double _start = double.NegativeInfinity;

    public void Init(SignalBus signalBus, StructureEntities structures, RenderAssets assets, GameTime time)
    {
        (_signalBus, _structures, _time) = (signalBus, structures, time);
        _wave = assets.Material("Singularity/Wave");
    }

    public override void Draw(Frame frame)
    {
        var age = (float)Math.Min(10, frame.Time - _start);
        DrawWave(frame, age / WaveSeconds, 1.3f);
        DrawWave(frame, (age - 0.14f) / WaveSeconds, 0.7f);
    }

    protected override void Created() => _signalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);

    private void OnBuild(StructureBuildSignal signal)
    {
        if (!_structures.TryGet(signal.StructureType, out _)) return;
        Object.Jump(signal.WorldPosition + new Vector3(0, 6, 0));
        _start = _time.Elapsed;
        foreach (var sparks in Object.GetAllInChildren<ParticleEffect>()) sparks.Play();
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BuildSphere });
    }

    private void DrawWave(Frame frame, float way, float strength)
    {
        if (way is <= 0 or >= 1) return;
        var run = 1 - (1 - way) * (1 - way);
        frame.Add(_wave, Mesh.Quad, Instance.Mark(Object.WorldPosition with { Y = 0.3f }, WaveRadius, Green, strength, run));
    }
}
