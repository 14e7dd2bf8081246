namespace Quenvell.UI;

/// <summary>Keeps a label over each graviton within two tiles of the player's. Those that he leaves are used again.</summary>
public sealed class GravitonLabels : SceneComponent
{
    private const int Tiles = 2;

    private readonly List<GravitonDiegeticController> _labels = [];
    private GravitonManager _gravitons = null!;
    private GameECSViewsManager _views = null!;
    private Templates _templates = null!;
    private SignalBus _signalBus = null!;

    public void Init(GravitonManager gravitons, GameECSViewsManager views, Templates templates, SignalBus signalBus) =>
        (_gravitons, _views, _templates, _signalBus) = (gravitons, views, templates, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeTileSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<CreateGravitonSignal>(Show, Object.Lifetime);
        Show();
    }

    private void Show()
    {
        foreach (var label in _labels)
        {
            if (label.GravitonData is { } shown && !IsNear(shown)) label.GravitonData = null;
        }

        foreach (var graviton in _gravitons.GravitonDataList)
        {
            if (!IsNear(graviton) || _labels.Exists(label => label.GravitonData == graviton)) continue;
            var free = _labels.Find(static label => label.GravitonData is null);
            if (free is null) _labels.Add(free = _templates.Create<GravitonDiegeticController>("Gravitons/GravitonDiegetic.xml", Object));
            free.GravitonData = graviton;
        }
    }

    private bool IsNear(GravitonData graviton)
    {
        var away = graviton.TilePosition - _views.CurrentTilePosition;
        return graviton.ActiveLayer == _views.CurrentLayerType && Math.Abs(away.X) <= Tiles && Math.Abs(away.Y) <= Tiles;
    }
}
