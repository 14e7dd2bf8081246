namespace Quenvell.UI;

/// <summary>A button that takes the player to another layer. It is hidden if the layer doesn't exist.</summary>
public sealed class TravelButton : WidgetComponent<Button>
{
    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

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

    protected override void Created() => Widget.Clicked += () => _signalBus.Fire(WormholeSignal.Between(_views.CurrentLayerType, _target));
}
