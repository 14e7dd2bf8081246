/*
 * Films the growing area with a camera of its own. Enabling notes the start time, collects the
 * lights, places the camera and adds it to the stage, and disabling removes it. Camera path and
 * picture both derive their age from _start, so they stay in step.
 */
namespace Quenvell.Game;

/// <summary>Shows the whole playable area while it grows. Nothing else is visible then.</summary>
public sealed class UniverseView : DrawnComponent
{
    private const float Near = 1400, Far = 4050, SecondsToDrawBack = 2.2f;
    private const float Steep = 50, Flat = 37;

    /// <summary>The camera turns around the area by this many degrees per second.</summary>
    private const float Turn = 2.2f;

    private const float GravitonSize = 3;

    private static readonly Vector3 GravitonColour = Light.FromColour(Palette.Violet);

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly PlayableAreaManager _area = null!;
    [Service] private readonly UniversePainter _painter = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly GameECSViewsManager _views = null!;

    private readonly List<(Vector3 Place, Vector3 Colour, float Size)> _lights = [];
    private readonly Camera _camera = new() { IsAlone = true };
    private CameraRig _rig = null!;
    private double _start;

    /// <summary>
    /// The level rises at the purchase, before the area itself grows, so these two sizes are
    /// already the old and the new radius.
    /// </summary>
    public override void Draw(Frame frame) =>
        _painter.Draw(frame, _area.FormerWorldSizeArea, _area.CurrentWorldSizeArea, (float)(frame.Time - _start), _lights);

    protected override void Enabled()
    {
        base.Enabled();
        _start = _time.Elapsed;
        FindLights();
        _camera.LayerMask = 1u << Object.Layer;
        _rig = new CameraRig(_camera) { HalfLife = 0 };
        Place();
        // Needs Place first, so that the rig jumps to the values for the start: distance 1400,
        // pitch 50, yaw 45.
        _rig.Jump();
        _stage.Add(_camera);
    }

    protected override void Disabled()
    {
        base.Disabled();
        _stage.Remove(_camera);
    }

    protected override void Updated()
    {
        Place();
        _rig.Tick(_time.Delta);
    }

    private void FindLights()
    {
        // The list outlives each showing, so lights from the last one would otherwise appear
        // twice.
        _lights.Clear();
        foreach (var graviton in _gravitons.GetGravitonDataListByLayer(_views.CurrentLayerType))
            _lights.Add((graviton.WorldPosition, GravitonColour, GravitonSize));
    }

    private void Place()
    {
        var age = (float)(_time.Elapsed - _start);
        // Quick at first, then slower: after 1.1 of the 2.2 seconds, back is 0.875, the distance
        // about 3719 and the pitch about 38.6.
        var back = Ease.CubicOut.At(Math.Min(1, age / SecondsToDrawBack));
        _rig.Distance = float.Lerp(Near, Far, back);
        _rig.Pitch = float.Lerp(Steep, Flat, back);
        _rig.Yaw = 45 + Turn * age;
        // Peaks at 1.5 when the border begins to move, at age 2, and is back to about 1.01 a
        // second before or after.
        _camera.Glare = 1 + 0.5f * MathF.Exp(-4 * Math.Abs(age - UniversePainter.SecondsToGrow));
    }
}
