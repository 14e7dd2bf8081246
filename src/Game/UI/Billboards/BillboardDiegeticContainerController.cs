namespace Quenvell.UI;

/// <summary>
/// Shows and hides all billboards together. Behind an open window they are out of sight, and they stand beside and below what the HUD has there,
/// and beside the player and what he is on his way to.
/// Of several in a layer only that of the nearest object is seen, unless a lesson is about another one.
/// </summary>
public sealed class BillboardDiegeticContainerController : SceneComponent
{
    /// <summary>Between a billboard and the side of the screen, or the HUD.</summary>
    private const float Distance = 20;

    private const float BelowBalances = 10;

    /// <summary>Another object must be so much nearer before its billboard takes over.</summary>
    private const float ClearlyNearer = 8;

    private const float FadePerSecond = 8;

    /// <summary>In which one makes room.</summary>
    private const float GlideHalfLife = 0.08f;

    private WindowsModel _windows = null!;
    private HudParts _hud = null!;
    private GameECSViewsManager _views = null!;
    private PlayerManager _player = null!;
    private TutorialManager _tutorials = null!;
    private PlayerHolds _holds = null!;
    private OpenBillboards _open = null!;
    private SignRoom _room = null!;
    private CanvasPointer _pointer = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private Widget? _nearest;

    public void Init(
        WindowsModel windows, HudParts hud, GameECSViewsManager views, PlayerManager player, TutorialManager tutorials, PlayerHolds holds, OpenBillboards open,
        SignRoom room, CanvasPointer pointer, SignalBus signalBus, GameTime time)
    {
        (_windows, _hud, _views, _player, _tutorials) = (windows, hud, views, player, tutorials);
        (_holds, _open, _room, _pointer, _signalBus, _time) = (holds, open, room, pointer, signalBus, time);
    }

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Billboards, isHeld => Object.Active = !isHeld, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated()
    {
        ((Widget)Object).Alpha = _windows.CoversWorld ? 0 : 1;
        _open.Clear();
        if (_views.CurrentLayerType is not (LayerTypeEnum.QGP or LayerTypeEnum.Atom)) ShowAll();
        else if (_player.GetPlayerPosition() is { } player) ShowNearest(player);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } billboard || billboard.Get<Pin>() is not { } pin) continue;
            if (pin.Inside is { } sides) pin.Inside = FindRoom(billboard, sides);
            MakeRoom(billboard, pin);
            if (billboard.Alpha > 0) _open.Add(billboard, pin.Point);
        }
    }

    protected override void Disabled() => _open.Clear();

    private void ShowNearest(Vector3 player)
    {
        if (_nearest is { Active: false }) _nearest = null;
        var distance = _nearest is null ? float.PositiveInfinity : DistanceTo(_nearest) - ClearlyNearer;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is Widget { Active: true } billboard && DistanceTo(billboard) is var its && its < distance)
                (_nearest, distance) = (billboard, its);
        }

        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } billboard || billboard.Get<Pin>() is null) continue; // The signpost is none.
            billboard.Alpha = billboard == _nearest || _tutorials.IsTutorialStarted ? 1 : Math.Max(0, billboard.Alpha - FadePerSecond * _time.Delta);
        }

        float DistanceTo(Widget billboard) =>
            billboard.Get<Pin>()?.Point is { } place
                ? Vector2.Distance(new Vector2(place.X, place.Z), new Vector2(player.X, player.Z))
                : float.PositiveInfinity;
    }

    /// <summary>Also those that had to give way when the player left the layer.</summary>
    private void ShowAll()
    {
        if (_nearest is null) return;
        _nearest = null;
        foreach (var child in Object.Children) if (child is Widget billboard && billboard.Get<Pin>() is not null) billboard.Alpha = 1;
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
        return sides with { Left = Distance + left / scale, Top = BelowBalances + top / scale };
    }

    /// <summary>What a lesson is about stays where it is, and so does what is under the pointer, as long as all of it can be seen there.</summary>
    private void MakeRoom(Widget billboard, Pin pin)
    {
        if (billboard.Canvas is not { } canvas || (billboard.ScreenBox.Contains(_pointer.Position) && _room.IsOnScreen(billboard.ScreenBox))) return;
        var scale = Canvas.ScaleFor(canvas.ScreenBox.Size);
        var box = billboard.ScreenBox.Moved(-pin.Aside.X * scale, -pin.Aside.Y * scale);
        var way = _tutorials.IsTutorialStarted ? default : _room.FindWay(box, SignRank.Billboard, pin.Aside * scale, pin.Point) / scale;
        pin.Aside = billboard.Alpha == 0 ? way : Vector2.Lerp(way, pin.Aside, MathF.Pow(0.5f, _time.Delta / GlideHalfLife));
    }

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }
}
