namespace Quenvell.UI;

/// <summary>Shows history as it was when an epoch was full.</summary>
public sealed class EpochPortrait : Portrait
{
    /// <summary>How much closer it is seen than where the player fills it: the picture is small.</summary>
    private const float Closer = 0.8f;

    private readonly float[] _filled = new float[FunnelShape.Epochs];
    private Lazy<FunnelPainter> _painter = null!;

    public EpochPortrait() => (Pitch, Yaw, FieldOfView, Every) = (FunnelCamera.Pitch, 0, FunnelCamera.FieldOfView, 3);

    /// <summary>Counted from 1; before the first one there is only light.</summary>
    public float Epoch
    {
        get;
        set
        {
            field = value;
            var size = FunnelShape.Radius(value);
            (Distance, Middle) = (size * FunnelCamera.Distance * Closer, size * FunnelCamera.Above * Closer);
            for (var i = 0; i < _filled.Length; i++) _filled[i] = i < value ? 1 : 0;
        }
    }

    public void Init(Lazy<FunnelPainter> painter) => _painter = painter;

    public override void Draw(Frame frame) => _painter.Value.Draw(frame, _filled);
}
