namespace Quenvell.MemoryGame.UI;

/// <summary>Draws the glass floor and the depth below it.</summary>
public sealed class MemoryGameFloor : DrawnComponent
{
    private const float Deep = -75;

    /// <summary>Height of the ground when the camera starts to move down.</summary>
    private const float Shallow = -4;

    /// <summary>Size of the whirl below the floor, and the strength of its light.</summary>
    private const float Whirl = 120;
    private const float WhirlLight = 0.24f;

    /// <summary>The level at which the glow below the floor is hottest.</summary>
    private const float HottestLevel = 25;
    private const float HeatInTick = 0.01f;

    /// <summary>With less than this share of the time left, the whirl pulses in red.</summary>
    private const float LittleTime = 0.45f;
    private const float BeatsInSecond = 2.2f;
    private static readonly Vector3 Alarm = new(2.6f, 0.3f, 0.5f);

    [Service] private readonly MemoryGameStateModel _model = null!;
    [Service] private readonly MemoryGameCamera _camera = null!;
    [Service] private readonly GroundPainter _ground = null!;
    [Service] private readonly MotePainter _motes = null!;
    [Service] private readonly CellPainter _cells = null!;
    [Service] private readonly ShatteredGlass _glass = null!;
    [Service] private readonly RenderAssets _assets = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private Material _whirl = null!;
    private float _heat;
    private float _hurry;

    public MemoryGameStateModel Model => _model;

    public override void Draw(Frame frame)
    {
        var depth = float.Lerp(Shallow, Deep, _camera.Depth);
        var middle = _camera.Centre with { Y = depth };
        var wide = Vector3.Lerp(new Vector3(0.10f, 0.55f, 1.1f), new Vector3(1.0f, 0.32f, 0.22f), _heat);
        var near = Vector3.Lerp(new Vector3(0.5f, 0.3f, 1.5f), new Vector3(1.5f, 0.7f, 0.2f), _heat);
        _ground.Draw(frame, [new GroundLamp(middle, 90, wide), new GroundLamp(middle, 35, near)], depth);
        var tint = Vector3.Lerp(Vector3.One, new Vector3(3, 0.85f, 0.45f), _heat);
        var alarm = MathF.Sqrt(_hurry) * MathF.Pow(MathF.Abs(MathF.Sin((float)(frame.Time % 60) * MathF.PI * BeatsInSecond)), 3);
        frame.Add(_whirl, Instance.Mark(
            middle + new Vector3(0, 1, 0), Whirl * (1 + 0.06f * alarm), Vector3.Lerp(tint, Alarm, alarm), WhirlLight * (1 + 0.4f * alarm) * _camera.Depth));
        _motes.Draw(frame);
        foreach (var cell in _model.FormerCells) _cells.Draw(frame, CellLook.At(cell, frame.Time));
        foreach (var cell in _model.Cells) _cells.Draw(frame, CellLook.At(cell, frame.Time));
        _glass.Draw(frame);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<MemoryGameUIUpdateTimeSignal>(
            signal => _hurry = signal.FirstHalf ? 0 : Math.Clamp((signal.ElapsedTime / signal.Duration - 1 + LittleTime) / LittleTime, 0, 1), Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIResetForegroundSignal>(() => _hurry = 0, Object.Lifetime);
        _whirl = _assets.Material("MemoryGame/Whirl");
    }

    protected override void LateUpdated() => _heat = _heat.Toward(Math.Min(1, _model.Level / HottestLevel), HeatInTick);
}
