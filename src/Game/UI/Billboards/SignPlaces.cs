namespace Quenvell.UI;

/// <summary>Where a sign stands that shows the way to what is out of sight.</summary>
internal static class SignPlaces
{
    /// <summary>Where the camera looks at the plane in which everything lies.</summary>
    public static Vector3 MiddleOf(in CameraView view) => view.Position - view.Forward * (view.Position.Y / view.Forward.Y);

    /// <summary>From there to a place, as seen on the canvas, of length 1.</summary>
    public static Vector2 WayTo(Vector3 place, in CameraView view) =>
        (MinimapController.WorldToMinimap(place - MiddleOf(view), view.Forward, 1) * new Vector2(1, -view.Forward.Y)).Direction() * new Vector2(1, -1);

    /// <summary>Where a way from the middle of the picture leaves it, in units of the canvas.</summary>
    public static Vector2 AtEdge(Vector2 way, Vector2 screen)
    {
        var half = screen / Canvas.ScaleFor(screen) / 2;
        return way * Math.Min(half.X / Math.Max(MathF.Abs(way.X), 0.01f), half.Y / Math.Max(MathF.Abs(way.Y), 0.01f));
    }

    /// <summary>Lets an arrow point to the right, turned that way.</summary>
    public static Quaternion TurnTo(Vector2 way) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
}
