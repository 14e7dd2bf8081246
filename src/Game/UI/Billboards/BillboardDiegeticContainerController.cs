namespace Quenvell.UI;

/// <summary>Shows and hides all cards together. They are hidden behind an open window, and stand beside and below the HUD.</summary>
public sealed class BillboardDiegeticContainerController : WidgetComponent
{
    /// <summary>Distance between a card and the edge of the screen or the HUD, in units of the canvas.</summary>
    private const float Distance = 16;

    /// <summary>Shares of the screen. Cards stand beside the parts of the HUD at its sides, and above those in its lower part.</summary>
    private const float SidePart = 0.25f, LowerPart = 0.75f;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Billboards, isHeld => Object.Active = !isHeld, Object.Lifetime);
        _signalBus.Subscribe<TutorialBillboardDiegeticsDisableSignal>(HideBillboards, Object.Lifetime);
    }

    protected override void Updated()
    {
        Widget.Alpha = _windows.HidesWorld ? 0 : 1;
        for (var i = 0; i < Object.Children.Count; i++)
        {
            if (Object.Children[i] is Widget { Active: true } card && card.Get<Pin>() is { } pin) pin.Inside = FindRoom(card);
        }
    }

    /// <summary>Returns the distances from the edges of the screen at which the card is beside the parts of the HUD.</summary>
    private Edges FindRoom(Widget card)
    {
        var (screen, scale, own) = (_stage.Screen, Canvas.ScaleFor(_stage.Screen), card.ScreenBox);
        var (left, top, right, bottom) = (0f, 0f, 0f, 0f);
        foreach (var part in _hud.Boxes)
        {
            var place = part.Centre / screen;
            if (place.Y < LowerPart && (place.X < SidePart || place.X > 1 - SidePart))
            {
                if (part.Y >= own.Bottom || part.Bottom <= own.Y) continue;
                if (place.X < SidePart) left = Math.Max(left, part.Right);
                else right = Math.Max(right, screen.X - part.X);
            }
            else if (part.X < own.Right && part.Right > own.X)
            {
                if (place.Y < LowerPart) top = Math.Max(top, part.Bottom);
                else bottom = Math.Max(bottom, screen.Y - part.Y);
            }
        }

        return new Edges(Distance + left / scale, Distance + top / scale, Distance + right / scale, Distance + bottom / scale);
    }

    private void HideBillboards()
    {
        foreach (var billboard in Object.GetAllInChildren<BillboardDiegetic>()) billboard.Object.Active = false;
    }
}
