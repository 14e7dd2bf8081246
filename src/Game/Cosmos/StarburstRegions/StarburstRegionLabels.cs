namespace Quenvell.UI;

/// <summary>Labels the regions of the sector. The one in the middle needs none any more once it has its black hole.</summary>
public sealed class StarburstRegionLabels : SceneComponent
{
    private const float BelowCentre = 1.15f * StarburstClusterPainter.CentreRadius;
    private const float BelowRegion = 0.8f * StarburstClusterPainter.Radius;

    [Content] private readonly ItemList _labels = null!;

    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private WindowsModel _windows = null!;
    private int _shown = -1;

    public void Init(GalaxySectorController sector, StarburstRegionManager regions, WindowsModel windows) => (_sector, _regions, _windows) = (sector, regions, windows);

    protected override void Updated()
    {
        ((Widget)Object).Alpha = _windows.CoversWorld ? 0 : 1;
        var stage = 0;
        if (_sector.IsActive) foreach (var region in _regions.GetDataFromSave()) stage = stage * (int)StarburstRegionStateEnum.Large + (int)region.StarburstRegionState;
        if (stage == _shown) return;
        _shown = stage;
        _labels.Show<SceneObject, StarburstRegionData>(_sector.IsActive ? [.. _regions.GetDataFromSave().Where(HasLabel)] : [], static (label, region) =>
        {
            var isCentre = region.StarburstRegionState == StarburstRegionStateEnum.Center;
            label.Find("Icon")!.Active = isCentre;
            label.Find<Label>("Name").Text = isCentre ? "Free region" : "Starburst region";
            label.Get<Pin>()!.Point = region.WorldPosition + StructurePlace.Before(isCentre ? BelowCentre : BelowRegion);
        });
    }

    private bool HasLabel(StarburstRegionData region) => region.ParentUID == _sector.CurrentGalaxySector && region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => true,
        StarburstRegionStateEnum.ConfigurationDone => false,
        _ => region.WorldPosition != Vector3.Zero,
    };
}
