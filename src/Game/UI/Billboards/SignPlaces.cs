namespace Quenvell.UI;

/// <summary>Calculates where signs stand that point to places outside the screen.</summary>
internal static class SignPlaces
{
    /// <summary>Returns the point in the middle of the screen on the plane in which everything lies.</summary>
    public static Vector3 MiddleOf(in CameraView view) => view.FindMiddle() ?? view.Position;

    /// <summary>Returns the position of a place on the canvas, relative to its middle.</summary>
    public static Vector2 OnCanvas(Vector3 place, in CameraView view) => (view.ToScreen(place) - view.Screen / 2) / Canvas.ScaleFor(view.Screen);

    /// <summary>Returns the direction from the middle of the screen to a place, on the canvas. Its length is 1.</summary>
    public static Vector2 WayTo(Vector3 place, in CameraView view) =>
        (MinimapController.WorldToMinimap(place - MiddleOf(view), view.Forward, 1) * new Vector2(1, -view.Forward.Y)).Direction() * new Vector2(1, -1);

    /// <summary>Returns where a line from the middle of the screen leaves it, in units of the canvas.</summary>
    public static Vector2 AtEdge(Vector2 way, Vector2 screen)
    {
        var half = screen / Canvas.ScaleFor(screen) / 2;
        return way * Math.Min(half.X / Math.Max(MathF.Abs(way.X), 0.01f), half.Y / Math.Max(MathF.Abs(way.Y), 0.01f));
    }

    /// <summary>Returns the rotation for an arrow that points right by default.</summary>
    public static Quaternion TurnTo(Vector2 way) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
}
