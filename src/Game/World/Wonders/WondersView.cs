namespace Quenvell.Game;

/// <summary>Shows the sights in the deep below the layer that the player is on. They are there to be looked at, and nothing else.</summary>
public sealed class WondersView : DrawnComponent
{
    private const float SecondsToAppear = 4;

    /// <summary>Behind the border they are silhouettes, which one can wish for.</summary>
    private const float Beyond = 0.32f, WidthOfBorder = 30;

    private readonly Dictionary<LayerTypeEnum, DrawnWonder[]> _wonders = [];
    private RealUniverse _universe = null!;
    private GameECSViewsManager _views = null!;
    private PlayableAreaMediator _area = null!;
    private WonderPainter _painter = null!;
    private LayerTypeEnum _layer;
    private double _start;

    public void Init(WondersSO wonders, RealUniverse universe, GameECSViewsManager views, PlayableAreaMediator area, WonderPainter painter)
    {
        (_universe, _views, _area, _painter) = (universe, views, area, painter);
        foreach (var (layer, all) in wonders.Layers)
        {
            _wonders[layer] =
            [
                .. all.Select(static wonder => new DrawnWonder(
                    wonder.Kind, wonder.Place, wonder.Size, Light.FromColour(wonder.Colour), Light.FromColour(wonder.LightColour), 1)),
            ];
        }
    }

    public override void Draw(Frame frame)
    {
        if (_layer != _views.CurrentLayerType || !_universe.IsOn) (_layer, _start) = (_views.CurrentLayerType, frame.Time);
        if (_start == frame.Time || !_wonders.TryGetValue(_layer, out var wonders)) return;
        var (border, appeared) = (_area.GetVisibleBorder(), Ease.CubicOut.At(Math.Clamp((float)(frame.Time - _start) / SecondsToAppear, 0, 1)));
        foreach (ref readonly var wonder in wonders.AsSpan())
        {
            var way = (Vector3.Distance(wonder.Place with { Y = 0 }, PlayableAreaMediator.VisibleMiddle) - border) / WidthOfBorder;
            _painter.Draw(frame, wonder with { Shown = appeared * float.Lerp(1, Beyond, Math.Clamp(way, 0, 1)) });
        }
    }
}
