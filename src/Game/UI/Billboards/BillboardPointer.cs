/*
 * Each update asks the closest IPointsAtThing among the parents for a line in screen pixels,
 * converts it to canvas units relative to the sign, then stretches, centres and turns one widget
 * along it and puts another at its end.
 */
namespace Quenvell.UI;

/// <summary>Draws the line from a card or label to its thing, on whichever side it is.</summary>
public sealed class BillboardPointer : WidgetComponent
{
    [Content] private readonly Widget _line = null!;
    [Content] private readonly Widget _end = null!;

    private IPointsAtThing? _its;

    protected override void Started() => _its = Object.GetInParents<IPointsAtThing>();

    protected override void Updated()
    {
        if (_its is null || Object.Parent is not Widget { Canvas: { } canvas } sign) return;
        var scale = Canvas.ScaleFor(canvas.ScreenBox.Size);
        var box = sign.ScreenBox;
        var line = _its.LineFrom(box, scale);
        Widget.Alpha = line.IsShown ? 1 : 0;
        var (start, end) = ((line.Start - box.Position) / scale, (line.End - box.Position) / scale);
        var way = end - start;
        _line.Height = MathF.Round(way.Length());
        Place(_line, (start + end) / 2);
        // Atan2 measures from the X axis, but the widget's length is its height, so a quarter turn
        // is subtracted: a way of (0, 10) gives no rotation.
        _line.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X) - MathF.PI / 2);
        Place(_end, end);
    }

    private static void Place(Widget part, Vector2 middle) => part.Position = new Vector3(middle - part.Size / 2, 0);
}
