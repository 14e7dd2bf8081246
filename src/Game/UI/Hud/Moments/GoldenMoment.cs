namespace Quenvell.UI;

/// <summary>Shows in golden letters what the player has just achieved. If there are several achievements at once, only the last one is shown.</summary>
public abstract class GoldenMoment : SceneComponent
{
    /// <summary>Seconds of delay, because the achievement itself often has an effect of its own.</summary>
    private const double SecondsToCelebration = 1.1;

    /// <summary>After this share of its time, the player has seen what the banner is about.</summary>
    private const float ShareToSee = 0.4f;

    /// <summary>After this many seconds in windows or lessons, the player has something else in mind, and the text would come too late.</summary>
    private const double SecondsToMoveOn = 3;

    [Content] private readonly Widget _banner = null!;

    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly Limelight _limelight = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly GoldenBanners _banners = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private BannerStand _stand = null!;
    private Lifetime _moment = new();
    private Lifetime? _place;
    private double _shownAt;
    private double _secondsElsewhere;

    /// <summary>Whether the banner can appear during a lesson that only speaks or lets the player act, or otherwise after the lesson.</summary>
    protected virtual bool IsLasting => false;

    /// <summary>Whether the text is still news after the player has turned to something else.</summary>
    protected virtual bool StaysNews => false;

    /// <summary>Whether the player has left the subject of the banner.</summary>
    protected virtual bool IsOutOfSight => false;

    /// <summary>Where the achievement is on the screen, which the banner leaves free. Empty if it is nowhere.</summary>
    protected virtual Box Subject => default;

    /// <summary>Whether the achievement has had its own effect, so that the banner can follow.</summary>
    protected virtual bool IsDue => true;

    /// <summary>The banner is visible for at least this many seconds, and longer if its text needs more time.</summary>
    protected virtual float LeastSeconds => 0;

    /// <summary>Seconds until the banner disappears.</summary>
    protected float SecondsLeft => _banner.Active ? (float)(_shownAt + Math.Max(LeastSeconds, GoldenBanners.TimeFor(_banner)) - _time.Elapsed) : 0;

    protected override void Created()
    {
        _moment.End(); // Nothing waits yet.
        _stand = _banners.PutInWorld(_banner);
        _signalBus.Subscribe<WormholeSignal>(Leave, Object.Lifetime);
    }

    /// <summary>Whether a window, the drawer or another scene covers the world, or a lesson points at something else.</summary>
    private bool IsCovered => _windows.AreAnyOpen || _hud.Drawer is not null || !_freedom.SeesWorld || _highlight.IsOn;

    protected override void Updated()
    {
        if (IsOutOfSight) _moment.End();
        if (!_moment.Ended && !_banner.Active) NoteDelay();
        if (_place is { Ended: false } && _tutorials.IsTutorialStarted) (IsLasting ? _place : _moment).End(); // The lesson didn't wait for the banner.
        if (!_banner.Active) return;
        if (IsCovered) Leave();
        else _stand.KeepClear(Subject);
    }

    /// <summary>A banner that still waits is shown when the HUD is back.</summary>
    protected override void Disabled()
    {
        if (_banner.Active) _moment.End();
    }

    /// <summary>Shows the banner as soon as the player can pay attention to it, or never if they turn to something else before.</summary>
    protected void Celebrate()
    {
        _secondsElsewhere = 0;
        _moment.End();
        _moment = Object.Lifetime.Part();
        _waits.Start(() => Play(_moment));
    }

    /// <summary>Like <see cref="Celebrate"/>, but before everything else that waits for windows to close, such as the next lesson.</summary>
    protected void CelebrateFirst()
    {
        Celebrate();
        _limelight.Queue(_place = _moment.Part());
    }

    protected abstract void Write();

    /// <summary>Called if the banner is never shown, because it would come too late.</summary>
    protected virtual void Miss()
    {
    }

    private void NoteDelay()
    {
        if (_windows.AreAnyOpen || (_tutorials.IsTutorialStarted && !IsLasting)) _secondsElsewhere += _time.Delta;
        if (StaysNews || _secondsElsewhere < SecondsToMoveOn) return;
        _moment.End();
        Miss();
    }

    /// <summary>If something covers the banner, it disappears. It appears again later if the player couldn't read it.</summary>
    private void Leave()
    {
        if (!_banner.Active) return;
        if (_time.Elapsed - _shownAt < ShareToSee * GoldenBanners.TimeFor(_banner)) Celebrate();
        else _moment.End();
    }

    private async Task Play(Lifetime moment)
    {
        await _waits.Seconds(SecondsToCelebration, moment);
        await _waits.Until(CanShow, moment);
        _place?.End();
        _limelight.Take(moment);
        Write();
        await _waits.NextTick(moment); // Parts of the HUD that a window has hidden only return in the next tick.
        _stand.StandClear(Subject);
        _shownAt = _time.Elapsed;
        _signalBus.Fire(new PlayerVFXSignal { Type = PlayerVFXTypeEnum.RewardBurst });
        await _banners.Show(_banner, moment, UITypeEnum.ExpBar, LeastSeconds);
    }

    /// <summary>Returns whether the banner can be shown now, without disturbing anything else.</summary>
    private bool CanShow()
    {
        if (!Object.ActiveInTree || IsCovered || !IsDue) return false;
        if (_tutorials.IsTutorialStarted && (!IsLasting || _input.IsBlocked)) return false;
        return _place is { Ended: false } place ? _limelight.IsTurnOf(place) : _limelight.IsFree;
    }
}
