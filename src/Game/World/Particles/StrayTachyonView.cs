namespace Quenvell.Game;

/// <summary>Draws the stray tachyon with the light that it leaves behind, and a wave on the ground that shows the player where it is.</summary>
public sealed class StrayTachyonView : DrawnComponent
{
    private const float Height = 4, Size = 2.4f;
    private const int Sparks = 16;

    /// <summary>Seconds for which the light stays behind.</summary>
    private const float SecondsOfTail = 0.45f;

    private const float WaveRadius = 17, SecondsOfWave = 1.5f;

    private StrayTachyon _tachyon = null!;
    private ParticlePainter _particles = null!;
    private WavePainter _waves = null!;
    private Material _glow = null!;

    public void Init(StrayTachyon tachyon, ParticlePainter particles, WavePainter waves, RenderAssets assets) =>
        (_tachyon, _particles, _waves, _glow) = (tachyon, particles, waves, assets.Material("Particles/Glow"));

    public override void Draw(Frame frame)
    {
        if (!_tachyon.IsThere) return;
        var place = _tachyon.PlaceAt(frame.Time);
        var colour = _particles.ColourOf(ParticleTypeEnum.Tachyon, place);
        var above = new Vector3(0, Height + 0.6f * (float)Math.Sin(frame.Time * 5), 0);
        _waves.Draw(frame, place, WaveRadius, colour, 0.5f, (float)(frame.Time % SecondsOfWave) / SecondsOfWave);
        for (var i = 1; i <= Sparks; i++)
        {
            var age = (float)i / Sparks;
            var past = _tachyon.PlaceAt(frame.Time - age * SecondsOfTail);
            if (past != place) frame.Add(_glow, Instance.Sprite(past + above, float.Lerp(4, 1, age), colour, 0.5f * (1 - age)));
        }

        frame.Add(_glow, Instance.Sprite(place + above, 6, colour, 0.25f));
        _particles.DrawFlying(frame, ParticleTypeEnum.Tachyon, place + above, Size, id: 0, light: 0.7f);
    }
}
