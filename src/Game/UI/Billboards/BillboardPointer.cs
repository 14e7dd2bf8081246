namespace Quenvell.UI;

/// <summary>Joins a card to its thing, at whichever side of that it stands.</summary>
public sealed class BillboardPointer : SceneComponent
{
    /// <summary>Between it and the corners of the card.</summary>
    private const float Corner = 36;

    /// <summary>How far out from the middle of the thing it ends, as a share of the way to its rim.</summary>
    private const float Rim = 0.85f;

    [Content] private readonly Widget _line = null!;
    [Content] private readonly Widget _end = null!;

    private BillboardDiegetic? _its;

    protected override void Started() => _its = Object.GetInParents<BillboardDiegetic>();

    protected override void Updated()
    {
        if (_its?.Object is not Widget { Canvas: { } canvas } card) return;
        var (scale, thing, from) = (Canvas.ScaleFor(canvas.ScreenBox.Size), _its.Thing, card.ScreenBox);
        var start = FindStart(from, thing.Centre, Corner * scale);
        var half = Vector2.Max(thing.Size / 2, Vector2.One);
        var outwards = (start - thing.Centre) / half;
        ((Widget)Object).Alpha = outwards.Length() > 1 ? 1 : 0;
        start = (start - from.Position) / scale;
        var end = (thing.Centre + half * Rim * outwards.Direction() - from.Position) / scale;
        var way = end - start;
        _line.Height = MathF.Round(way.Length());
        Place(_line, (start + end) / 2);
        _line.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X) - MathF.PI / 2);
        Place(_end, end);
    }

    private static void Place(Widget part, Vector2 middle) => part.Position = new Vector3(middle - part.Size / 2, 0);

    /// <summary>On the edge of the card that is nearest to the thing.</summary>
    private static Vector2 FindStart(in Box card, Vector2 thing, float corner)
    {
        var inner = card.Inset(corner);
        var beside = Math.Max(card.X - thing.X, thing.X - card.Right);
        return beside >= Math.Max(card.Y - thing.Y, thing.Y - card.Bottom)
            ? new Vector2(thing.X < card.X ? card.X : card.Right, Math.Clamp(thing.Y, inner.Y, Math.Max(inner.Y, inner.Bottom)))
            : new Vector2(Math.Clamp(thing.X, inner.X, Math.Max(inner.X, inner.Right)), thing.Y < card.Y ? card.Y : card.Bottom);
    }
}
