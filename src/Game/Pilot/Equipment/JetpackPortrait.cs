namespace Quenvell.UI;

/// <summary>A picture of the floating jetpack.</summary>
public sealed class JetpackPortrait : Portrait
{
    [Service] private readonly JetpackPainter _jetpack = null!;

    public JetpackPortrait() => (Distance, Pitch) = (3.6f, 12);

    public override void Draw(Frame frame) =>
        _jetpack.Draw(frame, Matrix4x4.CreateRotationZ(0.2f) * Matrix4x4.CreateRotationY(MathF.PI / 4 + 0.6f * MathF.Sin(frame.Clock)));
}
