namespace Quenvell.UI;

/// <summary>Labels the regions of the sector and their black holes, except those in the middle of the sector.</summary>
public sealed class StarburstRegionLabels : WidgetComponent
{
    /// <summary>Greatest distance between the middle of a region and the place that its open card describes.</summary>
    private const float Nearby = 1;

    [Content] private readonly ItemList _labels = null!;

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly RegionSigns _regions = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private IReadOnlyList<RegionSign> _signs = [];
    private bool _isShown;
    private bool _isOld = true;

    protected override void Created() => _signalBus.Subscribe<ReloadStarburstDiegeticSignal>(() => _isOld = true, Object.Lifetime);

    protected override void Updated()
    {
        Widget.Alpha = _windows.HidesWorld ? 0 : 1;
        if (_isOld || _isShown != _space.IsOverSector) Show();
        for (var i = 0; i < _signs.Count; i++) ((Widget)_labels.Object.Children[i]).Alpha = _billboards.IsAnyAbout(_signs[i].Place, Nearby) ? 0 : 1;
    }

    private void Show()
    {
        (_isOld, _isShown) = (false, _space.IsOverSector);
        _signs = _isShown ? _regions.FindAll() : [];
        _labels.Show<SceneObject, RegionSign>(_signs, static (label, sign) =>
        {
            label.Find("Icon")!.Active = sign.IsFree;
            label.Find<Label>("Name").Text = sign.Name;
            label.Get<Pin>()!.Point = sign.Place + StructurePlace.Before(sign.Below);
        });
    }
}
