namespace Quenvell.UI;

/// <summary>
/// Shows what the billboard stands over: it slides along the lower edge when that had to step aside, and points from the side when it stands beside it. It is
/// gone when it would point past it all the same.
/// </summary>
public sealed class BillboardPointer : SceneComponent
{
    /// <summary>How far it slides, in units of the canvas.</summary>
    internal const float Reach = 94;

    /// <summary>It fades on this way beyond that, and from the side.</summary>
    private const float From = 50, To = 90, FromSide = 180, ToSide = 240;

    /// <summary>Between it and the corners, on a side.</summary>
    private const float Corner = 30;

    private Pin? _pin;
    private Widget _pointer = null!;
    private Widget _billboard = null!;

    protected override void Started()
    {
        _pin = Object.GetInParents<Pin>();
        _pointer = (Widget)Object;
        if (_pin is not null) _billboard = (Widget)_pin.Object;
    }

    protected override void Updated()
    {
        if (_pin is null) return;
        var way = _pin.Way;
        var slide = Math.Clamp(way.X, -Reach, Reach);
        var below = way.Y > 0 ? Fade(new Vector2(way.X - slide, Math.Min(0, _pin.Aside.Y)).Length(), From, To) : 0;
        var half = _billboard.Area.Width / 2;
        var isBeside = below == 0 && MathF.Abs(way.X) > half;
        _pointer.Alpha = isBeside ? Fade(MathF.Abs(way.X) - half, FromSide, ToSide) : below;
        if (isBeside) PointAside(MathF.Sign(way.X), half, way.Y);
        else (_pointer.Position, _pointer.Rotation) = (new Vector3(slide, 0, 0), Quaternion.Identity);
    }

    private static float Fade(float distance, float from, float to) => Math.Clamp((to - distance) / (to - from), 0, 1);

    private void PointAside(int side, float half, float height)
    {
        var outside = _pointer.Offset.Y + _pointer.Area.Height / 2; // Its middle, around which it turns.
        var up = Math.Clamp(height, Corner - _billboard.Area.Height, -Corner);
        (_pointer.Position, _pointer.Rotation) = (
            new Vector3(side * (half + outside), up - outside, 0), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -side * MathF.PI / 2));
    }
}
