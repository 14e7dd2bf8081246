/*
 * Turns the time signals of a run into the filling of a gauge and the volume of a ticking sound.
 * Each time signal sets both anew, so the only thing carried over is whether the sound is playing.
 * A reset fills the gauge and silences the clock.
 */
using System.Globalization;

namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the remaining time. The clock ticks louder as time runs out.</summary>
public sealed class MemoryGameUITimeController : SceneComponent
{
    [Content] private readonly Gauge _timerForeground = null!;

    [Service] private readonly MemoryGameSo _settings = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private AudioSource _ticking = null!;

    protected override void Created()
    {
        _ticking = Object.Get<AudioSource>()!;
        _signalBus.Subscribe<MemoryGameUIUpdateTimeSignal>(OnTime, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIResetForegroundSignal>(OnReset, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateColorSignal>(
            signal => _timerForeground.Filling = Gradient.Parse(signal.Color, CultureInfo.InvariantCulture), Object.Lifetime);
    }

    private void OnTime(MemoryGameUIUpdateTimeSignal signal)
    {
        // The divisor is at least 1, so a duration of zero gives 0 rather than a division by zero.
        // With 4 of 10 seconds gone, 0.6 is left.
        var left = Math.Clamp((signal.Duration - signal.ElapsedTime) / Math.Max(signal.Duration, 1), 0, 1);
        _timerForeground.Value = left;
        _timerForeground.Restart();
        // The second range begins where the first ends, so the volume does not jump between the
        // two times. With a first maximum of 0.2 and 0.6 left, the volume is 0.08 in the first
        // half and 0.52 in the second.
        var (from, to) = signal.FirstHalf ? (0f, _settings.TickingVolumeMaxFirstHalf) : (_settings.TickingVolumeMaxFirstHalf, 1f);
        _ticking.Volume = float.Lerp(to, from, left);
        // Silent at both ends of the time. In between, the sound starts only if it is not playing,
        // or every signal would start it again.
        if (left is <= 0 or >= 1) _ticking.Stop();
        else if (!_ticking.IsPlaying) _ticking.Play();
    }

    private void OnReset()
    {
        _ticking.Stop();
        _timerForeground.Value = 1;
    }
}
