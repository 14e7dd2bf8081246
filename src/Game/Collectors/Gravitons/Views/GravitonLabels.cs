namespace Quenvell.UI;

/// <summary>Shows a label over each graviton within two tiles of the player.</summary>
public sealed class GravitonLabels : SceneComponent
{
    private const int Tiles = 2;

    private readonly List<GravitonData> _near = [];
    private GravitonManager _gravitons = null!;
    private GameECSViewsManager _views = null!;
    private SignalBus _signalBus = null!;

    public void Init(GravitonManager gravitons, GameECSViewsManager views, SignalBus signalBus) =>
        (_gravitons, _views, _signalBus) = (gravitons, views, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeTileSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<CreateGravitonSignal>(Show, Object.Lifetime);
    }

    protected override void Started() => Show();

    private void Show()
    {
        _near.Clear();
        for (var i = 0; i < _gravitons.GravitonDataList.Count; i++) if (IsNear(_gravitons.GravitonDataList[i])) _near.Add(_gravitons.GravitonDataList[i]);
        Object.Get<ItemList>()!.Show<GravitonDiegeticController, GravitonData>(_near, static (label, graviton) => label.Show(graviton));
    }

    private bool IsNear(GravitonData graviton)
    {
        var away = graviton.TilePosition - _views.CurrentTilePosition;
        return graviton.ActiveLayer == _views.CurrentLayerType && Math.Abs(away.X) <= Tiles && Math.Abs(away.Y) <= Tiles;
    }
}
