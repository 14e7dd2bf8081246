using System.Globalization;

namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the remaining time. The clock ticks louder as time runs out. The bar is hidden while the time is unlimited.</summary>
public sealed class MemoryGameUITimeController : WidgetComponent
{
    /// <summary>With less than this share of the time left for tapping, the bar is red.</summary>
    private const float Little = 0.35f;

    private static readonly Gradient Hurry = Gradient.Parse("FF9BAB FF3550", CultureInfo.InvariantCulture);

    [Content] private readonly Panel _timerForeground = null!;
    [Content] private readonly Image _timerSign = null!;

    [Service] private readonly MemoryGameSo _settings = null!;
    [Service] private readonly MemoryGamePatience _patience = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private AudioSource _ticking = null!;
    private Gradient _colour;

    protected override void Created()
    {
        _ticking = Object.Get<AudioSource>()!;
        _signalBus.Subscribe<MemoryGameUIUpdateTimeSignal>(OnTime, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIResetForegroundSignal>(OnReset, Object.Lifetime);
        _signalBus.Subscribe<MemoryGameUIUpdateColorSignal>(
            signal => _timerForeground.Fill = _colour = Gradient.Parse(signal.Color, CultureInfo.InvariantCulture), Object.Lifetime);
    }

    private void OnTime(MemoryGameUIUpdateTimeSignal signal)
    {
        Show(true);
        var left = Math.Clamp((signal.Duration - signal.ElapsedTime) / Math.Max(signal.Duration, 1), 0, 1);
        _timerForeground.Scale = new Vector3(left, 1, 1);
        _timerForeground.Fill = !signal.FirstHalf && left < Little ? Hurry : _colour;
        ShowSign(signal.FirstHalf);
        var (from, to) = signal.FirstHalf ? (0f, _settings.TickingVolumeMaxFirstHalf) : (_settings.TickingVolumeMaxFirstHalf, 1f);
        _ticking.Volume = float.Lerp(to, from, left);
        if (left is <= 0 or >= 1) _ticking.Stop();
        else if (!_ticking.IsPlaying) _ticking.Play();
    }

    private void OnReset()
    {
        Show(!_patience.IsEndless);
        _ticking.Stop();
        _timerForeground.Scale = Vector3.One;
        _timerForeground.Fill = _colour;
        ShowSign(isLooking: true);
    }

    /// <summary>Uses transparency, so that the widgets beside the bar keep their places.</summary>
    private void Show(bool isLimited) => Widget.Alpha = isLimited ? 1 : 0;

    private void ShowSign(bool isLooking) => _timerSign.Sprite = new NamedSprite(isLooking ? "eye" : "clock");
}
