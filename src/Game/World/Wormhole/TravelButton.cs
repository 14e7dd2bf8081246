namespace Quenvell.UI;

/// <summary>
/// A button that takes the player to another layer. It is hidden if the layer doesn't exist, and shines if the player's next mission leads there.
/// </summary>
public sealed class TravelButton : WidgetComponent<Button>
{
    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _mark = null!;

    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private WayLight _light = null!;
    private LayerTypeEnum _target;

    /// <summary>The name of the layer as the player knows it.</summary>
    public static string ScaleName(LayerTypeEnum layer) => layer switch
    {
        LayerTypeEnum.QGP => "Planck",
        LayerTypeEnum.Atom => "Atom",
        LayerTypeEnum.Space => "Space",
        _ => "None",
    };

    public void Show(LayerTypeEnum target, bool isUnlocked)
    {
        _target = target;
        _icon.Sprite = new NamedSprite(!isUnlocked ? "lock" : target > _views.CurrentLayerType ? "up" : "down");
        _text.Text = "Travel to " + ScaleName(target);
        Object.Active = _layers.Contains(target);
        Widget.Interactable = isUnlocked;
    }

    protected override void Created()
    {
        _light = Object.Get<WayLight>()!;
        _light.LeadsTo = goal => goal.NextLayer == _target;
        Widget.Clicked += () =>
        {
            _way.SetOut(followsIt: false);
            _signalBus.Fire(WormholeSignal.Between(_views.CurrentLayerType, _target));
        };
    }

    protected override void Updated() => _mark.Active = _light.IsLit;
}
