namespace Quenvell.UI;

/// <summary>Shows the funnel as it was when an epoch was completed.</summary>
public sealed class EpochPortrait : Portrait
{
    /// <summary>Distance of the camera relative to that in the scene of the epochs, since the picture is small.</summary>
    private const float Closer = 0.8f;

    [Service] private readonly Lazy<FunnelPainter> _painter = null!;

    private readonly float[] _filled = new float[FunnelShape.Epochs];

    public EpochPortrait()
    {
        Pitch = FunnelCamera.Pitch;
        Yaw = 0;
        FieldOfView = FunnelCamera.FieldOfView;
        Every = 3;
    }

    /// <summary>Number of the completed epoch, counted from 1. At 0 there is only light.</summary>
    public float Epoch
    {
        get;
        set
        {
            field = value;
            var size = FunnelShape.Radius(value);
            Distance = size * FunnelCamera.Distance * Closer;
            Middle = size * FunnelCamera.Above * Closer;
            for (var i = 0; i < _filled.Length; i++) _filled[i] = i < value ? 1 : 0;
        }
    }

    public override void Draw(Frame frame) => _painter.Value.Draw(frame, _filled, stars: Epoch >= (int)GameProgressLayerTypeEnum.DarkAges ? 1 : 0);
}
