/*
 * Draws a reward box that repeats the movement of RotateAnim. Each round lasts eight seconds, five
 * of hovering and three of flight, counted from the moment the portrait was enabled.
 */
namespace Quenvell.UI;

/// <summary>A box with a reward. When it has flown away, it comes back.</summary>
public sealed class RewardBoxPortrait : Portrait
{
    private const float SecondsToReturn = RotateAnim.FlyAfterSeconds + 3;
    private const float HalfWidth = 3;

    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Mesh _box = null!;
    private Material _solid = null!;
    private double _since;

    public RewardBoxPortrait() => Distance = 60;

    public override void Draw(Frame frame)
    {
        // The remainder starts the next round: ten seconds after the start the box is two seconds
        // into hovering again.
        var (height, turn) = RotateAnim.At((float)((_time.Elapsed - _since) % SecondsToReturn));
        // The move comes last, so it is neither scaled nor turned. Heights are in half widths and
        // need the factor: 0.5 becomes 1.5.
        var shape = Matrix4x4.CreateScale(HalfWidth) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(0, HalfWidth * height, 0);
        frame.Add(_solid, _box, Instance.Model(shape));
    }

    protected override void Created()
    {
        base.Created();
        _box = _assets.Mesh("Debugging/Gift");
        _solid = _assets.Material("Rendering/Solid");
    }

    protected override void Enabled()
    {
        base.Enabled();
        _since = _time.Elapsed;
    }
}
