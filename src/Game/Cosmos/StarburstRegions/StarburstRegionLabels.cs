/*
 * Keeps a list of labels over the regions and rebuilds it only when it is out of date. A reload
 * signal sets _isOld, and the next Updated lets Show rebuild the list, as it does when the view
 * enters or leaves the sector. HasLabel picks the regions, and Show gives each an icon or a name
 * and a pin near its centre.
 */
namespace Quenvell.UI;

/// <summary>Labels free regions, regions that produce, and black holes that still grow, except those in the middle of the sector.</summary>
public sealed class StarburstRegionLabels : WidgetComponent
{
    private const float BelowCentre = 1.15f * StarburstClusterPainter.CentreRadius;
    private const float BelowRegion = 0.8f * StarburstClusterPainter.Radius;
    private const float BelowBlackHole = 115;

    [Content] private readonly ItemList _labels = null!;

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarburstRegionMediator _regions = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private bool _isShown;
    /// <summary>
    /// True at first, so that the first update runs Show even if _isShown already matches the view.
    /// </summary>
    private bool _isOld = true;

    protected override void Created() => _signalBus.Subscribe<ReloadStarburstDiegeticSignal>(() => _isOld = true, Object.Lifetime);

    protected override void Updated()
    {
        // Hides the labels without emptying the list, which still gets updated meanwhile.
        Widget.Alpha = _windows.HidesWorld ? 0 : 1;
        if (_isOld || _isShown != _space.IsOverSector) Show();
    }

    private void Show()
    {
        (_isOld, _isShown) = (false, _space.IsOverSector);
        _labels.Show<SceneObject, StarburstRegionData>(_isShown ? [.. _regions.GetDataFromSave().Where(HasLabel)] : [], (label, region) =>
        {
            var isFree = region.StarburstRegionState == StarburstRegionStateEnum.Center;
            label.Find("Icon")!.Active = isFree;
            label.Find("Name")!.Active = !isFree;
            label.Find<Label>("Name").Text = region.IsFinished ? "Starburst region" : "Black hole";
            label.Get<Pin>()!.Point = region.WorldPosition + StructurePlace.Before(isFree ? BelowCentre : region.IsFinished ? BelowRegion : BelowBlackHole);
        });
    }

    /// <summary>
    /// A region at the zero position gets a label only while it is free. After the choice, there is
    /// none until a black hole with the region's id is saved.
    /// </summary>
    private bool HasLabel(StarburstRegionData region) => region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => true,
        StarburstRegionStateEnum.ConfigurationDone => region.WorldPosition != Vector3.Zero && _blackHoles.GetDataFromSave(region.UID) is not null,
        _ => region.WorldPosition != Vector3.Zero,
    };
}
