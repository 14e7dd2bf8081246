namespace Quenvell.Game;

/// <summary>The pilot's gestures: a cheer after a success, and a wave when nothing happens for a while.</summary>
internal sealed class PilotGestures
{
    private const float CheerSeconds = 1.7f;
    private const float WaveSeconds = 2.2f;
    private const float SecondsToFirstWave = 6;
    private const float SecondsBetweenWaves = 14;

    private float _cheer = CheerSeconds;
    private float _rest;

    /// <summary>How high both arms are raised for a cheer, from 0 to 1.</summary>
    public float Joy => Math.Min(1, 1.8f * MathF.Sin(MathF.PI * MathF.Sqrt(_cheer / CheerSeconds)));

    /// <summary>Angle in radians of the spin during a cheer.</summary>
    public float Spin => MathF.Tau * Ease.CubicInOut.At(Math.Min(1, _cheer / (CheerSeconds * 0.55f)));

    /// <summary>Strength of the wave, from 0 to 1.</summary>
    public float Wave
    {
        get
        {
            var since = _rest < SecondsToFirstWave ? -1 : (_rest - SecondsToFirstWave) % SecondsBetweenWaves;
            return Math.Clamp(Math.Min(since, WaveSeconds - since) / 0.35f, 0, 1);
        }
    }

    public void Cheer() => _cheer = 0;

    public void Tick(bool rests)
    {
        _cheer = Math.Min(CheerSeconds, _cheer + GameTime.TickSeconds);
        _rest = rests ? _rest + GameTime.TickSeconds : 0;
    }
}
