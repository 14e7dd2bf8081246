namespace Quenvell.UI;

/// <summary>Shows a label over each graviton in the area around the player.</summary>
public sealed class GravitonLabels : SceneComponent
{
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly SeenGravitons _seen = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<GravitonData> _near = [];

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
