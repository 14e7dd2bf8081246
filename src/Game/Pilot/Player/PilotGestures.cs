namespace Quenvell.Game;

/// <summary>What the astronaut does besides flying: he is glad about what he brings home, and waves when nothing happens.</summary>
internal sealed class PilotGestures
{
    private const float CheerSeconds = 1.7f;
    private const float WaveSeconds = 2.2f;
    private const float SecondsToFirstWave = 6;
    private const float SecondsBetweenWaves = 14;

    private float _cheer = CheerSeconds;
    private float _rest;

    /// <summary>How high his arms are, from 0 to 1.</summary>
    public float Joy => Math.Min(1, 1.8f * MathF.Sin(MathF.PI * MathF.Sqrt(_cheer / CheerSeconds)));

    /// <summary>How far he has turned around himself for joy.</summary>
    public float Spin => MathF.Tau * Ease.CubicInOut.At(Math.Min(1, _cheer / (CheerSeconds * 0.55f)));

    /// <summary>How much of him waves, from 0 to 1.</summary>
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
