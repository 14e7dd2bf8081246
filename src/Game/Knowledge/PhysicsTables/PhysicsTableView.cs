namespace Quenvell.Game;

/// <summary>
/// A collection table that is shown. What the player has found since his last visit glides into view, lights up, and is then
/// offered to him in its window; after its claim the next one follows.
/// </summary>
/// <typeparam name="TFind">What is found and claimed as one.</typeparam>
public abstract class PhysicsTableView<TFind> : DrawnComponent where TFind : struct, Enum
{
    /// <summary>So long the page still turns.</summary>
    private const double SecondsUnseen = 0.15;

    /// <summary>How far a cell swings that has nothing to open, as a share of its size.</summary>
    private const float Swing = 0.07f;

    [Content] private readonly TableTexts _texts = null!;
    [Content] private readonly CellNote _cellNote = null!;

    private readonly List<TFind> _waiting = [];
    private TablePainter _painter = null!;
    private PlayerHolds _holds = null!;
    private Waits _waits = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private Lifetime? _reveal;
    private bool _hasAsked;

    /// <summary>Seconds before the camera sets out.</summary>
    public float AnimationTimeWaitOnStart { get; set; } = 1;

    /// <summary>Seconds that it takes to a find.</summary>
    public float AnimationCameraDoMoveDuration { get; set; } = 0.7f;

    /// <summary>Seconds from then until the find lights up.</summary>
    public float AnimationTimeWaitForRevealAnimation { get; set; } = 0.5f;

    /// <summary>Seconds for which it is admired before its window opens.</summary>
    public float AnimationTimeCameraRevealAnimation { get; set; } = 2;

    /// <summary>How far the player can drag the camera.</summary>
    public Vector2 MinBounds { get; set; }

    public Vector2 MaxBounds { get; set; }

    /// <summary>From there the whole table is seen, and that high is the picture.</summary>
    public Vector2 Overview { get; set; }

    public float OverviewHeight { get; set; }

    /// <summary>Half the height of the picture, in cells, where this table is to be seen from farther away than others.</summary>
    public float OrthographicSize { get; set; }

    /// <summary>What is shown to the player need not stand in the middle of the picture.</summary>
    public bool KeepsToTable { get; set; }

    /// <summary>While there is nothing new, the whole table stays in sight.</summary>
    public bool RestsAtOverview { get; set; }

    protected PhysicsTableManager Tables { get; private set; } = null!;

    protected PhysicsTableCameraPresenter Camera { get; private set; } = null!;

    protected SignalBus SignalBus { get; private set; } = null!;

    /// <summary>What the player finds next lies above what he has.</summary>
    protected virtual bool GrowsUpwards => false;

    /// <summary>Those that may be in sight.</summary>
    protected abstract IReadOnlyList<TableTile> Tiles { get; }

    /// <summary>What a large table shows first while there is nothing new.</summary>
    protected abstract TFind? Entry { get; }

    protected Vector2 Origin => new(Object.WorldPosition.X, Object.WorldPosition.Y);

    public void Init(
        PhysicsTableManager tables, TablePainter painter, PlayerHolds holds, SignalBus signalBus, Waits waits, Tweens tweens, GameTime time) =>
        (Tables, _painter, _holds, SignalBus, _waits, _tweens, _time) = (tables, painter, holds, signalBus, waits, tweens, time);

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
        if (_waiting.Count == 0 && !RestsAtOverview) _waits.Start(ShowEntry);
        CheckIfPlayerMustClaim(SecondsUnseen);
    }

    /// <summary>The player may be led away in the midst of a reveal.</summary>
    protected override void Destroyed()
    {
        Camera.CameraMovedEvent -= OnCameraMoved;
        if (_reveal is not null) EndReveal();
        HideWindow();
    }

    protected abstract IEnumerable<TFind> FindClaimable();

    protected abstract bool CanClaim(TFind find);

    /// <summary>What the player knows at a place of the table, whose origin is (0, 0).</summary>
    protected abstract TFind? FindOwned(Vector2 place);

    protected abstract IEnumerable<TableTile> TilesOf(TFind find);

    protected abstract void ShowWindow(TFind find);

    /// <summary>What there is to say about a cell that the player has not found.</summary>
    protected abstract (string Title, string Text) Tell(TableTile tile);

    protected abstract void HideWindow();

    /// <summary>Takes one of many that are claimed at once, and says what it paid.</summary>
    protected abstract ResourceTypeEnum ClaimWithOthers(TFind find);

    /// <summary>What else claiming all brings.</summary>
    protected virtual void PayForAll(IReadOnlyCollection<ResourceTypeEnum> rewards)
    {
    }

    protected virtual void OnCameraMoved() => (_texts.Tiles, _texts.CellSize) = (Tiles, Camera.CellSize);

    /// <summary>It waits to be revealed, and nobody needs to look for it any more.</summary>
    protected void Add(TFind find)
    {
        if (!CanClaim(find) || _waiting.Contains(find)) return;
        _waiting.Add(find);
        foreach (var tile in TilesOf(find)) tile.IsSought = false;
    }

    /// <summary>The player may have claimed another one than that which was just revealed.</summary>
    protected void OnClaimed(TFind find)
    {
        Discover(find);
        _waiting.Remove(find);
        HideWindow();
        CheckIfPlayerMustClaim();
        if (_waiting.Count == 0) ShowAll();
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
        ShowAll();
    }

    private void OnOpenElementInfo(OpenElementInfoSignal signal)
    {
        _hasAsked = true;
        var place = signal.Place - Origin;
        if (FindOwned(place) is { } find)
        {
            ShowWindow(find);
            return;
        }

        if (Tiles.FirstOrDefault(tile => tile.Covers(place)) is not { } tile)
        {
            ShowAll();
            return;
        }

        SignalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.RemainingButtonsClickSound });
        Explain(tile);
    }

    /// <summary>It shakes its head and says why.</summary>
    private void Explain(TableTile tile)
    {
        _tweens.Value(0, 1, Shake.Seconds, part => tile.Shift = Swing * tile.Size * Shake.SwingAt(part), Object.Lifetime).Eased(Ease.Linear);
        var (title, text) = Tell(tile);
        _cellNote.Show(title, text, _texts.Frame(tile), GrowsUpwards);
    }

    private void CheckIfPlayerMustClaim(double unseen = 0)
    {
        if (_reveal is null && _waiting.Count > 0) _waits.Start(() => Reveal(_waiting[0], unseen + AnimationTimeWaitOnStart));
    }

    /// <summary>Also for who has dragged a small table closer and presses beside its cells.</summary>
    private void ShowAll()
    {
        if (RestsAtOverview) Camera.Rise(Overview, OverviewHeight);
    }

    /// <summary>After a look at the whole table it comes closer. What the player doesn't have yet says how he gets it.</summary>
    private async Task ShowEntry()
    {
        await _waits.Seconds(SecondsUnseen + AnimationTimeWaitOnStart, Object.Lifetime);
        if (Entry is not { } entry)
        {
            Camera.MoveTo(Camera.SceneCenter, AnimationCameraDoMoveDuration);
            return;
        }

        MoveTo(entry);
        await _waits.Seconds(AnimationCameraDoMoveDuration, Object.Lifetime);
        if (!_hasAsked && TilesOf(entry).First() is { IsFound: false } next) Explain(next);
    }

    private async Task Reveal(TFind find, double wait)
    {
        _reveal = _holds.Take(this, PlayerHoldEnum.Input);
        SignalBus.Fire(new RevealParticleInPhysicsTableStateSignal());
        await _waits.Seconds(wait, Object.Lifetime);
        MoveTo(find);
        await _waits.Seconds(AnimationTimeWaitForRevealAnimation, Object.Lifetime);
        Discover(find);
        foreach (var tile in TilesOf(find)) tile.RevealedAt = _time.Elapsed;
        SignalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BuildSphere });
        await _waits.Seconds(AnimationTimeCameraRevealAnimation, Object.Lifetime);
        if (Tables.GetPhysicsTable != PhysicsTableTypeEnum.None) ShowWindow(find); // Unless he has left the chart meanwhile.
        EndReveal();
    }

    /// <summary>All that was found as one is in sight then.</summary>
    private void MoveTo(TFind find)
    {
        var places = TilesOf(find).Select(static tile => tile.Place).ToArray();
        var middle = Origin + places.Aggregate(Vector2.Add) / places.Length;
        Camera.MoveTo(KeepsToTable ? Camera.KeepToTable(middle) : middle, AnimationCameraDoMoveDuration);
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
