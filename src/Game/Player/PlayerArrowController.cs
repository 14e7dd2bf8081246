namespace Quenvell.Game;

/// <summary>An arrow before the player that shows the way back to the middle, or to where he is wanted. It fades as he comes near.</summary>
public sealed class PlayerArrowController : DrawnComponent
{
    private const float FromPlayer = 17;
    private const float Radius = 4;

    private static readonly Vector3 Colour = Light.FromColour(0x46E6FF) * 1.3f;

    private SignalBus _signalBus = null!;
    private GameECSViewsManager _views = null!;
    private Material _arrow = null!;
    private Vector3 _target;
    private bool _isShown;

    /// <summary>Up to the first distance it cannot be seen, from the second on fully.</summary>
    public Vector2 VisibilityDistance { get; set; } = new(30, 50);

    public void Init(SignalBus signalBus, GameECSViewsManager views, RenderAssets assets) =>
        (_signalBus, _views, _arrow) = (signalBus, views, assets.Material("Player/Arrow"));

    public override void Draw(Frame frame)
    {
        var player = Object.DrawnPose(frame.Part).Position with { Y = 0.4f };
        var way = (_target - player) with { Y = 0 };
        var distance = way.Length();
        var strength = Math.Clamp((distance - VisibilityDistance.X) / (VisibilityDistance.Y - VisibilityDistance.X), 0, 1);
        if (!_isShown || strength <= 0) return;
        var ahead = way / distance;
        frame.Add(_arrow, Mesh.Quad, Instance.Mark(player + ahead * FromPlayer, Radius, Colour, strength, 0, new Vector4(ahead.X, ahead.Z, 0, 0)));
    }

    protected override void Created()
    {
        ShowIn(_views.CurrentLayerType);
        _signalBus.Subscribe<ChangeLayerSignal>(signal => ShowIn(signal.CurrentLayerType), Object.Lifetime);
        _signalBus.Subscribe<SetPlayerArrowDirectionSignal>(signal => _target = signal.IsCustomDirection ? signal.TargetPoint : Vector3.Zero, Object.Lifetime);
        _signalBus.Subscribe<PlayerArrowDirectionSetEnabledSignal>(signal => _isShown = signal.IsEnabled, Object.Lifetime);
    }

    private void ShowIn(LayerTypeEnum layer) => _isShown = layer is LayerTypeEnum.QGP or LayerTypeEnum.Atom;
}
