namespace Quenvell.UI;

/// <summary>Shows and hides all billboards together. Behind an open window they are out of sight, and they stand beside and below what the HUD has there.</summary>
public sealed class BillboardDiegeticContainerController : SceneComponent
{
    /// <summary>Between a billboard and the side of the screen, or the HUD.</summary>
    private const float Distance = 20;

    private const float BelowBalances = 10;

    private WindowsModel _windows = null!;
    private HudParts _hud = null!;
    private PlayerHolds _holds = null!;
    private OpenBillboards _open = null!;
    private SignalBus _signalBus = null!;

    public void Init(WindowsModel windows, HudParts hud, PlayerHolds holds, OpenBillboards open, SignalBus signalBus) =>
        (_windows, _hud, _holds, _open, _signalBus) = (windows, hud, holds, open, signalBus);

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Billboards, isHeld => Object.Active = !isHeld, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated()
    {
        ((Widget)Object).Alpha = _windows.CoversWorld ? 0 : 1;
        _open.Clear();
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is not Widget { Active: true } billboard || billboard.Get<Pin>() is not { } pin) continue;
            if (pin.Inside is { } sides) pin.Inside = FindRoom(billboard, sides);
            if (billboard.Alpha > 0) _open.Add(billboard, pin.Point);
        }
    }

    protected override void Disabled() => _open.Clear();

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

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }
}
