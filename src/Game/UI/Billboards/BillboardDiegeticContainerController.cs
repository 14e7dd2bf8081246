namespace Quenvell.UI;

/// <summary>Shows and hides all billboards together, and places each of them next to its thing. They are hidden behind an open window or drawer.</summary>
public sealed class BillboardDiegeticContainerController : WidgetComponent
{
    /// <summary>Half-life of a billboard's movement to a new place, in seconds.</summary>
    private const float GlideHalfLife = 0.08f;

    /// <summary>
    /// Seconds after its appearance in which a billboard lets presses through. The player can't have noticed it yet, and means the world behind it.
    /// </summary>
    private const double SecondsToNotice = 0.4;

    /// <summary>
    /// A billboard gets a new place when the height of the camera has changed by more than this factor, since its thing has another size then.
    /// </summary>
    private const float Zoom = 1.15f;

    private readonly Dictionary<Widget, Stand> _stands = [];

    /// <summary>Where the player last read the card of each thing. It returns to that place, so that the player finds its buttons again.</summary>
    private readonly Dictionary<(Widget Card, string UID), (Vector2 Place, float Height)> _known = [];

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly NearestBillboard _nearest = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly PlayerArrowMark _arrow = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Vector2 _pointerBefore;
    private Widget? _aimedAt;

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Billboards, isHeld => Object.Active = !isHeld, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld || IsAnyBehindDrawer() ? 0 : 1;
        _nearest.Choose(Object.Children);
        if (_aimedAt is { Active: false }) _aimedAt = null;
        foreach (var billboard in _stands.Keys) if (!billboard.Active) _stands.Remove(billboard);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is Widget { Active: true } billboard && billboard.Get<Pin>() is { } pin && billboard.Get<BillboardDiegetic>() is { } its)
                MakeRoom(billboard, pin, its);
        }

        NoteOpen();
        _pointerBefore = _pointer.Position;
    }

    /// <summary>Billboards that were hidden for a moment are visible again at once.</summary>
    protected override void Enabled() => NoteOpen();

    protected override void Disabled() => _billboards.Clear();

    private void NoteOpen()
    {
        _billboards.Clear();
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is Widget { Active: true, Alpha: > 0 } billboard && billboard.Get<Pin>() is { } pin) _billboards.Add(billboard, pin.Point);
        }
    }

    /// <summary>The edges of the billboard would be visible around the drawer.</summary>
    private bool IsAnyBehindDrawer()
    {
        if (_hud.Drawer is not { } drawer) return false;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is Widget { Active: true, Alpha: > 0 } billboard && billboard.Get<Pin>() is not null
                && billboard.ScreenBox.Meets(drawer.ScreenBox))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Moves a billboard if its place is no longer good. One that had to move stays at its new place, since the player may be about to press a button there.
    /// </summary>
    private void MakeRoom(Widget billboard, Pin pin, BillboardDiegetic its)
    {
        if (_stage.Main?.View is not { } view || pin.Point is not { } point || billboard.Area.Height == 0) return;
        var isSeen = billboard.Alpha > 0;
        var isAimedAt = IsAimedAt(billboard);
        var height = view.Position.Y;
        Stand? last = _stands.TryGetValue(billboard, out var before) && before.UID == its.UID ? before : null;
        var places = new BillboardPlaces(_room, _hud, _arrow, view, its, point, isAimedAt, isRead: isSeen && last is { IsSettled: true });
        var stand = last is { } old && !MustMove(its, old, places, height, isSeen) ? old : FindStand(its, last, places, height, isSeen);
        var seenAt = isSeen && last is { SeenAt: var since } ? since : _time.Elapsed;
        _stands[billboard] = stand with { SeenAt = seenAt };
        billboard.LetsThrough = _time.Elapsed - seenAt < SecondsToNotice;
        if (stand.IsSettled) _known[(billboard, its.UID)] = (stand.Aside, stand.Height);
        pin.Aside = last is null || !isSeen || its.HidesPlayer
            ? stand.Aside
            : pin.Aside.Glide(stand.Aside, _time.Delta / GlideHalfLife);
    }

    /// <summary>
    /// Returns whether the billboard needs a new place. If it was visible while the player rested, it stays, unless part of it would be hidden there, or it
    /// would cover the player or its thing.
    /// </summary>
    private static bool MustMove(BillboardDiegetic billboard, in Stand stand, in BillboardPlaces places, float height, bool isSeen)
    {
        if (IsZoomed(stand.Height, height) || (!stand.IsSettled && (billboard.StaysInPlace || !isSeen))) return true;
        if (!billboard.StaysInPlace && billboard.WaitsForRest) return false;
        return !places.IsClear(stand.Aside) || (stand.IsBeside && !places.IsBeside(stand.Aside));
    }

    /// <summary>
    /// Returns the place where the player last read the billboard, or else the best one. If the player is reading it now and it has only grown beyond the edge,
    /// it moves no farther than necessary.
    /// </summary>
    private Stand FindStand(BillboardDiegetic billboard, in Stand? last, in BillboardPlaces places, float height, bool isSeen)
    {
        Vector2? aside = null;
        if (_known.TryGetValue((billboard.Widget, billboard.UID), out var known) && !IsZoomed(known.Height, height))
        {
            if (isSeen) known.Place = places.MoveIn(known.Place);
            if (places.IsGood(known.Place)) aside = known.Place;
        }

        var place = aside ?? places.FindBest(now: isSeen ? last?.Aside : null);
        return new Stand(billboard.UID, place, billboard.StaysInPlace && isSeen) { Height = height, IsBeside = places.IsBeside(place) };
    }

    /// <summary>
    /// Returns whether the player has moved the pointer over the billboard. A billboard that appears under a resting pointer doesn't count, since it still
    /// needs a place.
    /// </summary>
    private bool IsAimedAt(Widget billboard)
    {
        var isOver = billboard.ScreenBox.Contains(_pointer.Position);
        if (isOver && _pointer.Position != _pointerBefore) _aimedAt = billboard;
        else if (!isOver && _aimedAt == billboard) _aimedAt = null;
        return _aimedAt == billboard;
    }

    /// <summary>Returns whether things have another size on the screen than from an earlier height of the camera.</summary>
    private static bool IsZoomed(float before, float now) => Math.Max(before, now) > Zoom * Math.Min(before, now);

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }

    /// <param name="UID">Id of the object that the billboard describes.</param>
    /// <param name="Aside">Distance from the object to the middle of the billboard's lower edge, in units of the canvas.</param>
    /// <param name="IsSettled">Whether the player has seen the billboard there while resting.</param>
    private readonly record struct Stand(string UID, Vector2 Aside, bool IsSettled)
    {
        /// <summary>Game time in seconds at which the billboard became visible.</summary>
        public double SeenAt { get; init; }

        /// <summary>Whether the billboard left its own thing free when the place was chosen.</summary>
        public bool IsBeside { get; init; }

        /// <summary>Height of the camera for which the place was chosen.</summary>
        public float Height { get; init; }
    }
}
