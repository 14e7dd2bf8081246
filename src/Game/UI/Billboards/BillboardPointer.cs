namespace Quenvell.UI;

/// <summary>Draws the line from a card to its thing, on whichever side the card is. There is no line if it would cross the player.</summary>
public sealed class BillboardPointer : WidgetComponent
{
    [Content] private readonly Widget _line = null!;
    [Content] private readonly Widget _end = null!;

    private BillboardDiegetic? _its;

    protected override void Started() => _its = Object.GetInParents<BillboardDiegetic>();

    protected override void Updated()
    {
        if (_its?.Object is not Widget { Canvas: { } canvas } card) return;
        var scale = Canvas.ScaleFor(canvas.ScreenBox.Size);
        var box = card.ScreenBox;
        var line = CardLine.Between(box, _its.Thing, scale);
        Widget.Alpha = line.IsOutside && !_its.LeadsAcrossPlayer(box) ? 1 : 0;
        var (start, end) = ((line.Start - box.Position) / scale, (line.End - box.Position) / scale);
        var way = end - start;
        _line.Height = MathF.Round(way.Length());
        Place(_line, (start + end) / 2);
        _line.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X) - MathF.PI / 2);
        Place(_end, end);
    }

    private static void Place(Widget part, Vector2 middle) => part.Position = new Vector3(middle - part.Size / 2, 0);
}
