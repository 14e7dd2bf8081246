namespace Quenvell.UI;

/// <summary>Knows the size of the pilot on the screen.</summary>
public sealed class PlayerOnScreen(PlayerManager player, Stage stage)
{
    /// <summary>Offsets from the pilot's position to the boots and the top of the head.</summary>
    private static readonly Vector3 Boots = new(-3, -3, -3), Head = new(0, 9, 0);

    private const float Breadth = 0.6f;

    /// <summary>A label is gone when the reciprocal of this share of it, or of the pilot, is covered.</summary>
    private const float CoverToFade = 5;

    /// <summary>Distance of the camera up to which the storage gauge has its usual size. From farther away it grows, but not over the arrow.</summary>
    private const float UsualDistance = 200;

    /// <summary>Position and size as drawn. In space they differ from the actual ones.</summary>
    internal (Vector3 Place, float Scale)? Shown { get; set; }

    /// <summary>Factor on the size of the storage gauge and on its offset from the pilot. In space the pilot's own size follows the camera.</summary>
    public float GaugeScale =>
        Find() is not { } pilot ? 1
        : pilot.Scale == 1 && stage.Main?.View is { } view ? MathF.Sqrt(Math.Max(1, view.Depth(pilot.Place) / UsualDistance))
        : pilot.Scale;

    /// <summary>Area of the pilot in pixels. It is empty if there is no pilot.</summary>
    public Box Body
    {
        get
        {
            if (Find() is not { } pilot || stage.Main?.View is not { } view) return default;
            var (feet, head) = (view.ToScreen(pilot.Place + Boots * pilot.Scale), view.ToScreen(pilot.Place + Head * pilot.Scale));
            var height = feet.Y - head.Y;
            return Box.Around((feet + head) / 2, height * Breadth, height);
        }
    }

    /// <summary>Cards that have turned to glass. The text of a label behind them would mix with theirs.</summary>
    internal List<Widget> GlassCards { get; } = [];

    /// <summary>How much of the pilot the widget covers, from 0 to 1. A fifth counts as all.</summary>
    public float CoverBy(Widget widget) => Cover(Body, widget.ScreenBox);

    /// <summary>
    /// How visible a label on the ground is, from 0 to 1. The pilot is in front of labels, but these are drawn later. So they fade where the pilot covers them.
    /// </summary>
    public float VisibilityOf(Widget label)
    {
        var visibility = 1 - CoverBy(label);
        foreach (var card in GlassCards)
            if (card.ActiveInTree) visibility *= 1 - (1 - card.Solidity) * Cover(label.ScreenBox, card.ScreenBox);
        return visibility;
    }

    private static float Cover(in Box covered, in Box by)
    {
        if (!covered.Meets(by)) return 0;
        var common = covered.Common(by);
        return Math.Min(1, CoverToFade * common.Width * common.Height / (covered.Width * covered.Height));
    }

    private (Vector3 Place, float Scale)? Find() => player.GetPlayerPosition() is { } place ? Shown ?? (place, 1) : null;
}
