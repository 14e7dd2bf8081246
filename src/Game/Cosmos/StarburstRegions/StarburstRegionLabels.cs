namespace Quenvell.UI;

/// <summary>Labels the regions of the sector and their black holes. Those in the middle speak for themselves.</summary>
public sealed class StarburstRegionLabels : SceneComponent
{
    private const float BelowCentre = 1.15f * StarburstClusterPainter.CentreRadius;
    private const float BelowRegion = 0.8f * StarburstClusterPainter.Radius;

    [Content] private readonly ItemList _labels = null!;

    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private BlackHoleMediator _blackHoles = null!;
    private BlackHoleUpgrades _upgrades = null!;
    private WindowsModel _windows = null!;
    private SignalBus _signalBus = null!;
    private bool _isShown;
    private bool _isOld = true;

    public void Init(
        GalaxySectorController sector, StarburstRegionManager regions, BlackHoleMediator blackHoles, BlackHoleUpgrades upgrades, WindowsModel windows,
        SignalBus signalBus) =>
        (_sector, _regions, _blackHoles, _upgrades, _windows, _signalBus) = (sector, regions, blackHoles, upgrades, windows, signalBus);

    protected override void Created() => _signalBus.Subscribe<ReloadStarburstDiegeticSignal>(() => _isOld = true, Object.Lifetime);

    protected override void Updated()
    {
        ((Widget)Object).Alpha = _windows.CoversWorld ? 0 : 1;
        if (!_isOld && _isShown == _sector.IsActive) return;
        (_isOld, _isShown) = (false, _sector.IsActive);
        _labels.Show<SceneObject, StarburstRegionData>(_sector.IsActive ? [.. _regions.GetDataFromSave().Where(HasLabel)] : [], (label, region) =>
        {
            var isCentre = region.StarburstRegionState == StarburstRegionStateEnum.Center;
            label.Find("Icon")!.Active = isCentre;
            label.Find<Label>("Name").Text = region.StarburstRegionState switch
            {
                StarburstRegionStateEnum.Center => "Free region",
                StarburstRegionStateEnum.ConfigurationDone => NameOf(_blackHoles.GetDataFromSave(region.UID)!),
                _ => "Starburst region",
            };
            SignFlight.Lead(label, region.WorldPosition);
            label.Get<Pin>()!.Point =
                region.WorldPosition + StructurePlace.Before(region.StarburstRegionState < StarburstRegionStateEnum.Small ? BelowCentre : BelowRegion);
        });
    }

    /// <summary>One reads from afar what it still needs.</summary>
    private string NameOf(BlackHoleData blackHole) =>
        _upgrades.HasEnoughStars(blackHole)
            ? "Black hole  <color=green>can grow</color>"
            : $"Black hole  <color=green>{blackHole.Progress} / {_upgrades.StarsNeeded}</color>";

    private bool HasLabel(StarburstRegionData region) => region.ParentUID == _sector.CurrentGalaxySector && region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => true,
        StarburstRegionStateEnum.ConfigurationDone => region.WorldPosition != Vector3.Zero && _blackHoles.GetDataFromSave(region.UID) is not null,
        _ => region.WorldPosition != Vector3.Zero,
    };
}
