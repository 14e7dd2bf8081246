namespace Quenvell.Game;

/// <summary>
/// Base of the collection tables. It moves to each new find, reveals it and opens its window. When that is closed the next find follows, even if the player has
/// not claimed the last one.
/// </summary>
/// <typeparam name="TFind">The unit in which things are found and claimed.</typeparam>
public abstract class PhysicsTableView<TFind> : DrawnComponent where TFind : struct, Enum
{
    /// <summary>Seconds in which the page still turns and hides the table.</summary>
    private const double SecondsUnseen = 0.15;

    /// <summary>Time between a find that the player has put away and the next one.</summary>
    private const double SecondsAlone = 2;

    [Content] private readonly TableTexts _texts = null!;

    [Service] private readonly TablePainter _painter = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly List<TFind> _waiting = [];
    private Lifetime? _reveal;

    /// <summary>Seconds before the camera moves.</summary>
    public float AnimationTimeWaitOnStart { get; set; } = 1;

    /// <summary>Seconds in which the camera moves to a find.</summary>
    public float AnimationCameraDoMoveDuration { get; set; } = 0.7f;

    /// <summary>Seconds from the start of the movement until the find is revealed.</summary>
    public float AnimationTimeWaitForRevealAnimation { get; set; } = 0.5f;

    /// <summary>Seconds from the reveal until the window of the find opens.</summary>
    public float AnimationTimeCameraRevealAnimation { get; set; } = 2;

    /// <summary>Limits for the position when the player drags the camera.</summary>
    public Vector2 MinBounds { get; set; }

    public Vector2 MaxBounds { get; set; }

    /// <summary>Position from which the whole table is visible at first, with <see cref="OverviewHeight"/> as the height of the picture.</summary>
    public Vector2 Overview { get; set; }

    public float OverviewHeight { get; set; }

    /// <summary>Half the height of the picture, in cells. 0 keeps the camera's default.</summary>
    public float OrthographicSize { get; set; }

    [field: Service] protected PhysicsTableManager Tables { get; } = null!;

    protected PhysicsTableCameraPresenter Camera { get; private set; } = null!;

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    /// <summary>The window with the details of a find.</summary>
    protected abstract WindowTypeEnum Details { get; }

    /// <summary>The cells that may be visible.</summary>
    protected abstract IReadOnlyList<TableTile> Tiles { get; }

    /// <summary>The latest find that was claimed, or null. The table shows it first while nothing is new.</summary>
    protected abstract TFind? LastClaimed { get; }

    /// <summary>Where the camera moves at first if nothing was claimed yet, or null if it stays.</summary>
    protected virtual Vector2? Entry => null;

    protected Vector2 Origin => new(Object.WorldPosition.X, Object.WorldPosition.Y);

    private bool IsWindowOpen => _windows.GetWindow(Details) is { IsOpen: true };

    public override void Draw(Frame frame) => _painter.Draw(frame, Tiles, Origin);

    protected override void Created()
    {
        Camera = Object.GetInParents<PhysicsTableCameraPresenter>()!;
        Camera.PositionBoundaries = (MinBounds, MaxBounds);
        if (OrthographicSize > 0) Camera.OrthographicSize = OrthographicSize;
        Camera.CameraMovedEvent += OnCameraMoved;
        SignalBus.Subscribe<OpenElementInfoSignal>(OnOpenElementInfo, Object.Lifetime);
    }

    protected override void Started()
    {
        foreach (var find in FindClaimable()) Add(find);
        Camera.Rest(Overview, OverviewHeight);
        if (_waiting.Count == 0) _waits.Start(ShowEntry);
        CheckIfPlayerMustClaim(SecondsUnseen);
    }

    /// <summary>Ends the reveal, since the player can be taken elsewhere during one.</summary>
    protected override void Destroyed()
    {
        Camera.CameraMovedEvent -= OnCameraMoved;
        if (_reveal is not null) EndReveal();
        HideWindow();
    }

    protected abstract IEnumerable<TFind> FindClaimable();

    protected abstract bool CanClaim(TFind find);

    /// <summary>The find at this place that the player has, or null. The place is relative to the table's origin.</summary>
    protected abstract TFind? FindOwned(Vector2 place);

    protected abstract IEnumerable<TableTile> TilesOf(TFind find);

    protected abstract void ShowWindow(TFind find);

    /// <summary>Claims one of several finds and returns what was paid for it.</summary>
    protected abstract ResourceTypeEnum ClaimWithOthers(TFind find);

    /// <summary>Pays what the player gets in addition for claiming everything at once.</summary>
    protected virtual void PayForAll(IReadOnlyCollection<ResourceTypeEnum> rewards)
    {
    }

    protected virtual void OnCameraMoved() => (_texts.Tiles, _texts.CellSize) = (Tiles, Camera.CellSize);

    /// <summary>Queues a find to be revealed.</summary>
    protected void Add(TFind find)
    {
        if (CanClaim(find) && !_waiting.Contains(find)) _waiting.Add(find);
    }

    /// <summary>The player may claim another find than the one that was just revealed.</summary>
    protected void OnClaimed(TFind find)
    {
        Discover(find);
        _waiting.Remove(find);
        HideWindow();
        CheckIfPlayerMustClaim();
    }

    protected void OnClaimAll(Widget origin)
    {
        var rewards = new HashSet<ResourceTypeEnum>();
        foreach (var find in FindClaimable().ToArray())
        {
            Discover(find);
            rewards.Add(ClaimWithOthers(find));
        }

        _waiting.Clear();
        PayForAll(rewards);
        SignalBus.Fire(new UIFXPlayRewardSignal { Resources = rewards, EmitterRect = origin });
        HideWindow();
    }

    private void OnOpenElementInfo(OpenElementInfoSignal signal)
    {
        if (FindOwned(signal.Place - Origin) is { } find) ShowWindow(find);
    }

    private void HideWindow() => SignalBus.Fire(WindowSignal.Close(Details));

    /// <summary>Nothing more is revealed while the player leaves the table.</summary>
    private void CheckIfPlayerMustClaim(double unseen = 0)
    {
        if (_reveal is null && _waiting.Count > 0 && Tables.GetPhysicsTable != PhysicsTableTypeEnum.None)
            _waits.Start(() => Reveal(_waiting[0], unseen + AnimationTimeWaitOnStart));
    }

    /// <summary>Moves from the whole table to the latest find.</summary>
    private async Task ShowEntry()
    {
        await _waits.Seconds(SecondsUnseen + AnimationTimeWaitOnStart, Object.Lifetime);
        if (LastClaimed is { } last) MoveTo(last);
        else if (Entry is { } entry) Camera.MoveTo(entry, AnimationCameraDoMoveDuration);
    }

    private async Task Reveal(TFind find, double wait)
    {
        _reveal = _holds.Take(this, PlayerHoldEnum.Input);
        SignalBus.Fire<RevealParticleInPhysicsTableStateSignal>();
        await _waits.Seconds(wait, Object.Lifetime);
        MoveTo(find);
        await _waits.Seconds(AnimationTimeWaitForRevealAnimation, Object.Lifetime);
        Discover(find);
        foreach (var tile in TilesOf(find)) tile.RevealedAt = _time.Elapsed;
        SignalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
        await _waits.Seconds(AnimationTimeCameraRevealAnimation, Object.Lifetime);
        _waiting.Remove(find);
        if (Tables.GetPhysicsTable != PhysicsTableTypeEnum.None) ShowWindow(find); // The player may have left the table meanwhile.
        EndReveal();
        await LeavePlayerAlone();
        CheckIfPlayerMustClaim();
    }

    /// <summary>Ends when no window has been open for a moment. In that time the player can go back or look at something else.</summary>
    private async Task LeavePlayerAlone()
    {
        do
        {
            await _waits.Until(() => !IsWindowOpen, Object.Lifetime);
            await _waits.Seconds(SecondsAlone, Object.Lifetime);
        }
        while (IsWindowOpen);
    }

    /// <summary>Moves the camera to the middle of all cells of the find.</summary>
    private void MoveTo(TFind find)
    {
        var places = TilesOf(find).Select(static tile => tile.Place).ToArray();
        Camera.MoveTo(Origin + places.Aggregate(Vector2.Add) / places.Length, AnimationCameraDoMoveDuration);
    }

    private void Discover(TFind find)
    {
        foreach (var tile in TilesOf(find)) tile.IsFound = true;
    }

    private void EndReveal()
    {
        _reveal?.End();
        _reveal = null;
        SignalBus.Fire(new RevealParticleInPhysicsTableStateSignal { State = true });
    }
}
