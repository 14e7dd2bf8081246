namespace Quenvell.Game;

/// <summary>Draws flashes of light with a wave around them. Each has a sound.</summary>
public sealed class MomentFlashes : DrawnComponent
{
    private const float Seconds = 3.8f;

    /// <summary>How much faster the wave on the plane is than the rest.</summary>
    private const float WavePace = 1.5f;

    [Service] private readonly WavePainter _waves = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly List<Flash> _flashes = [];
    private Material _burst = null!;

    /// <param name="findPlace">Returns where the flash is now, or null while it can't be seen.</param>
    /// <param name="after">Seconds until the flash begins.</param>
    public void Add(Func<Vector3?> findPlace, float radius, Vector3 colour, AudioClipTypeEnum sound, float after) =>
        _flashes.Add(new Flash(findPlace, radius, colour, sound, _time.Elapsed + after));

    public void Clear() => _flashes.Clear();

    public override void Draw(Frame frame)
    {
        foreach (var flash in _flashes)
        {
            var part = (float)(_time.Elapsed - flash.Begin) / Seconds;
            if (part is <= 0 or >= 1 || flash.FindPlace() is not { } place) continue;
            var look = new Vector4(part, SeededRandom.PartOf((int)flash.Begin), 0, 0);
            frame.Add(_burst, Instance.Sprite(place, flash.Radius, flash.Colour, 1.2f, 0, look));
            _waves.Draw(frame, place, flash.Radius, flash.Colour, 0.8f, part * WavePace);
        }
    }

    protected override void Created() => _burst = _assets.Material("Space/Burst");

    protected override void Updated()
    {
        for (var i = _flashes.Count - 1; i >= 0; i--)
        {
            var flash = _flashes[i];
            if (!flash.IsHeard && _time.Elapsed >= flash.Begin)
            {
                _flashes[i] = flash with { IsHeard = true };
                _signalBus.PlaySound(flash.Sound);
            }
            else if (_time.Elapsed > flash.Begin + Seconds)
            {
                _flashes.RemoveAt(i);
            }
        }
    }

    /// <param name="Begin">Game time in seconds.</param>
    private readonly record struct Flash(Func<Vector3?> FindPlace, float Radius, Vector3 Colour, AudioClipTypeEnum Sound, double Begin, bool IsHeard = false);
}
