namespace Quenvell.Game;

/// <summary>
/// Moves the camera to where a great moment is best seen, and then back. The pilot stays where they are. The player ends it by flying on or with any
/// other input.
/// </summary>
public sealed class MomentView(
    CameraManager camera, CameraModel model, PlayerFreedom freedom, TutorialManager tutorials, PlayerFlight flight, PlayerHolds holds, Limelight limelight,
    UnaskedShows shows, GameTime time, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>Best distance for a moment that is larger than the usual picture. Relative to the usual distance, as all distances here.</summary>
    public const float Wide = 2.1f;

    /// <summary>Best distance for all other moments. From beyond the second distance, the player would see little of them.</summary>
    private const float Near = 0.8f, Far = 1.3f;

    /// <summary>Seconds until the camera arrives, and until it is back.</summary>
    private const float Seconds = 1;

    private const float SecondsToWatch = 2.4f;

    /// <summary>After a small moment, the camera doesn't move for another one for this time.</summary>
    private const double SecondsBetweenSmallOnes = 60;

    private Func<Vector3?> _findPlace = static () => null;
    private Vector3 _place;
    private float _part;
    private float _back;
    private float _next; // The best distance for a moment that waits until the player sees the world, or 0.
    private double _end;
    private double _quietUntil;
    private bool _isLeaving; // The next view of space appears during the current zoom.
    private Lifetime? _view;
    private Lifetime? _hold; // Lasts until the camera is back, since billboards would change their places on the way.

    public void Initialize()
    {
        signalBus.Subscribe<SpaceSignal>(OnSpace, lifetime);
        signalBus.Subscribe<ZoomInQuarterOfDurationSignal>(() => { if (_isLeaving) Forget(); }, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(Forget, lifetime);
        model.WhenPlayerMoves(Close, lifetime);
        model.ScrollZoomPerformed += _ => Close();
    }

    public void Tick()
    {
        if (time.Elapsed > _end - SecondsToWatch) _next = 0; // The moment has begun behind a window.
        if (_next > 0 && freedom.SeesWorld) Begin();
        else if (_view is not null && (time.Elapsed >= _end || !freedom.SeesWorld)) Close();
        _part = _part.Toward(_view is null ? 0 : 1, time.Delta / Seconds);
        if (_view is null && _part == 0) _hold?.End();
        if (_part > 0 && _findPlace() is { } place) _place = place;
    }

    /// <summary>Shows a moment that begins after some seconds. Returns the seconds until the camera is there, or 0 if it stays where it is.</summary>
    /// <param name="isSmall">Whether there are many such moments, so that the camera shouldn't move for each.</param>
    /// <param name="best">The best distance, relative to the usual one.</param>
    public float Open(Func<Vector3?> findPlace, float after, bool isSmall = false, float best = Near)
    {
        var now = camera.PresentDistance / camera.CameraDistance;
        var isGood = best > 1 ? now >= Near * best : now <= Far;
        var isBusy = _view is not null || _part > 0 || flight.IsMoving || tutorials.IsTutorialStarted;
        if (isGood || isBusy || (isSmall && time.Elapsed < _quietUntil) || findPlace() is not { } place) return 0;
        if (isSmall) _quietUntil = time.Elapsed + SecondsBetweenSmallOnes;
        (_findPlace, _place, _next) = (findPlace, place, best);
        _end = time.Elapsed + Math.Max(Seconds, after) + SecondsToWatch;
        return Seconds;
    }

    /// <summary>Returns how far the camera looks aside while the pilot stays at the centre.</summary>
    public Vector3 FindAside(Vector3 centre) => _part > 0 ? (_place - centre).Flat() * Ease.CubicInOut.At(_part) : Vector3.Zero;

    private void Begin()
    {
        _back = (1 - _next) * camera.CameraDistance;
        _next = 0;
        _isLeaving = false;
        _hold?.End();
        _hold = holds.Take(this, PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels);
        _view = lifetime.Part();
        limelight.Take(_view);
        shows.Begin(_view, Close);
        Zoom(-_back);
    }

    private void Close()
    {
        if (_view is null) return;
        End();
        Zoom(_back);
    }

    /// <summary>Ends the view without a zoom, since the next place has a distance of its own.</summary>
    private void OnSpace(SpaceSignal signal)
    {
        _isLeaving = true;
        if (signal.SetupViewImmediately) Forget();
        else End();
    }

    /// <summary>Looks at the pilot at once, who is in another place now.</summary>
    private void Forget()
    {
        End();
        _part = 0;
        _isLeaving = false;
    }

    private void End()
    {
        _view?.End();
        _view = null;
        _next = 0;
    }

    private void Zoom(float farther)
    {
        var distance = camera.CameraDistance;
        signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + farther, Duration = Seconds, Ease = Ease.CubicInOut });
    }
}
