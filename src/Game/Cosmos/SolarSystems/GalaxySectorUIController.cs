namespace Quenvell.UI;

/// <summary>Labels the stars and star sites of the sector.</summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    private GalaxySectorController _sector = null!;
    private StarSites _sites = null!;
    private WindowsModel _windows = null!;
    private PlayerHolds _holds = null!;
    private StructureData[]? _shown;

    public void Init(GalaxySectorController sector, StarSites sites, WindowsModel windows, PlayerHolds holds) =>
        (_sector, _sites, _windows, _holds) = (sector, sites, windows, holds);

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld || _holds.IsHeld(PlayerHoldEnum.Labels) ? 0 : 1;
        if (_shown != _sector.Labels)
        {
            _shown = _sector.Labels;
            _labels.Show<SimplifiedSolarSystemDiegeticController, StructureData>(_shown, static (label, structure) => label.InitDiegetic(structure));
        }

        if (_shown.Length == 0) return;
        var multiplier = _sites.CostMultiplier;
        for (var i = 0; i < _shown.Length; i++) _labels.Object.Children[i].Get<SimplifiedSolarSystemDiegeticController>()!.Refresh(multiplier);
    }
}
