namespace Quenvell.UI;

/// <summary>Shows a label over each graviton in the area around the player.</summary>
public sealed class GravitonLabels : SceneComponent
{
    private readonly List<GravitonData> _near = [];
    private GravitonManager _gravitons = null!;
    private SeenGravitons _seen = null!;
    private SignalBus _signalBus = null!;

    public void Init(GravitonManager gravitons, SeenGravitons seen, SignalBus signalBus) =>
        (_gravitons, _seen, _signalBus) = (gravitons, seen, signalBus);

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
        foreach (var graviton in _gravitons.GravitonDataList) if (_seen.IsNear(graviton)) _near.Add(graviton);
        Object.Get<ItemList>()!.Show<GravitonDiegeticController, GravitonData>(_near, static (label, graviton) => label.Show(graviton));
    }
}
