namespace Quenvell.UI;

/// <summary>
/// Shows and hides all billboards together. Behind an open window or drawer they are out of sight, and they stand beside and below what the HUD has there,
/// and beside the player and what he is on his way to.
/// </summary>
public sealed class BillboardDiegeticContainerController : SceneComponent
{
    /// <summary>Between a billboard and the side of the screen, or the HUD.</summary>
    private const float Distance = 20;

    /// <summary>One that stays in place may come so near to the HUD, the edge or what it leaves free.</summary>
    private const float Sway = 30;

    /// <summary>In which one makes room.</summary>
    private const float GlideHalfLife = 0.08f;

    /// <summary>Who hasn't moved the pointer for so long isn't about to press anything.</summary>
    private const double SecondsToAim = 5;

    /// <summary>Those that have found their place, each with the object that it stands over there.</summary>
    private readonly Dictionary<Widget, string> _inPlace = [];

    private WindowsModel _windows = null!;
    private HudParts _hud = null!;
    private NearestBillboard _nearest = null!;
    private HighlightModel _highlight = null!;
    private PlayerHolds _holds = null!;
    private OpenBillboards _open = null!;
    private SignRoom _room = null!;
    private CanvasPointer _pointer = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Vector2 _pointerBefore;
    private double _pointerMoved;
    private Widget? _aimedAt;

    public void Init(
        WindowsModel windows, HudParts hud, NearestBillboard nearest, HighlightModel highlight, PlayerHolds holds, OpenBillboards open, SignRoom room,
        CanvasPointer pointer, SignalBus signalBus, GameTime time)
    {
        (_windows, _hud, _nearest, _highlight, _holds) = (windows, hud, nearest, highlight, holds);
        (_open, _room, _pointer, _signalBus, _time) = (open, room, pointer, signalBus, time);
    }

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Billboards, isHeld => Object.Active = !isHeld, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated()
    {
        ((Widget)Object).Alpha = _windows.CoversWorld || IsAnyBehindDrawer() ? 0 : 1;
        _open.Clear();
        if (_pointer.Position != _pointerBefore) _pointerMoved = _time.Elapsed;
        _nearest.Choose(Object.Children);
        if (_aimedAt is { Active: false }) _aimedAt = null;
        foreach (var billboard in _inPlace.Keys) if (!billboard.Active) _inPlace.Remove(billboard);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } billboard || billboard.Get<Pin>() is not { } pin) continue;
            if (pin.Inside is { } sides) pin.Inside = FindRoom(billboard, sides);
            MakeRoom(billboard, pin);
            if (billboard.Alpha > 0) _open.Add(billboard, pin.Point);
        }

        _pointerBefore = _pointer.Position;
    }

    protected override void Disabled() => _open.Clear();

    /// <summary>Its edge would stick out there.</summary>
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

    private Edges FindRoom(Widget billboard, Edges sides)
    {
        if (billboard.Canvas is not { } canvas) return sides;
        var (screen, own, top) = (canvas.ScreenBox, billboard.ScreenBox, _hud.Top);
        var left = 0f;
        foreach (var part in _hud.Boxes)
        {
            if (part.Centre.X < screen.Width / 3 && part.Y < own.Bottom && part.Bottom > Math.Max(own.Y, top)) left = Math.Max(left, part.Right);
        }

        var scale = Canvas.ScaleFor(screen.Size);
        return sides with { Left = Distance + left / scale, Top = SignRoom.Gains + top / scale };
    }

    /// <summary>
    /// What the player aims at stays where it is, and so does what has found its place, as long as all of it can be seen there. His arrow may turn to it later
    /// than that, as when his storage is full, or it may grow over what it tells of: then it makes room. One that was gone while he flew comes back to where
    /// it was, if that is still free. None glides over him.
    /// </summary>
    private void MakeRoom(Widget billboard, Pin pin)
    {
        if (billboard.Canvas is not { } canvas) return;
        var scale = Canvas.ScaleFor(canvas.ScreenBox.Size);
        var (hidesArrow, its) = (_room.IsOnArrow(billboard.ScreenBox), billboard.Get<BillboardDiegetic>());
        var hidesPlayer = its is { WaitsForRest: false, HidesPlayer: true };
        var hidesThing = _room.IsOnThing(billboard.ScreenBox.Inset(Sway * scale), pin.Point, its?.RadiusInSight ?? 0);
        var isAimedAt = IsAimedAt(billboard) && !hidesPlayer && !hidesThing && !(hidesArrow && _time.Elapsed - _pointerMoved > SecondsToAim);
        var isUnderHud = _room.IsUnderHud(billboard.ScreenBox);
        if (isAimedAt && !isUnderHud && _room.IsOnScreen(billboard.ScreenBox)) return;
        var stays = its is { StaysInPlace: true };
        if (its is not null && _inPlace.TryGetValue(billboard, out var thing) && thing == its.UID)
        {
            var isGood = !stays ? its.WaitsForRest
                : billboard.Alpha == 0 ? FindWay(billboard, billboard.ScreenBox, default, scale).Length() < Sway
                : !hidesArrow && !hidesPlayer && !hidesThing && !isUnderHud && _room.IsOnScreen(billboard.ScreenBox.Inset(Sway * scale));
            if (isGood) return;
        }

        var box = billboard.ScreenBox.Moved(-pin.Aside.X * scale, -pin.Aside.Y * scale);
        var way = _highlight.IsOn ? default : FindWay(billboard, box, pin.Aside, scale);
        pin.Aside = billboard.Alpha == 0 || hidesPlayer ? way : Vector2.Lerp(way, pin.Aside, MathF.Pow(0.5f, _time.Delta / GlideHalfLife));
        if (stays && Vector2.Distance(way, pin.Aside) < 2) _inPlace[billboard] = its!.UID;
        else _inPlace.Remove(billboard);
    }

    private Vector2 FindWay(Widget billboard, in Box box, Vector2 last, float scale)
    {
        var (its, about) = (billboard.Get<BillboardDiegetic>(), billboard.Get<Pin>()!.Point);
        return _room.FindWay(box, SignRank.Billboard, last * scale, about, its?.RadiusInSight ?? 0, its?.PlayerBeside ?? 0) / scale;
    }

    /// <summary>The pointer has come to it, or moved on it. One that appears under a resting pointer still has to find its place.</summary>
    private bool IsAimedAt(Widget billboard)
    {
        var isOver = billboard.ScreenBox.Contains(_pointer.Position);
        if (isOver && _pointer.Position != _pointerBefore) _aimedAt = billboard;
        else if (!isOver && _aimedAt == billboard) _aimedAt = null;
        return _aimedAt == billboard;
    }

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }
}
