namespace Quenvell.UI;

/// <summary>Labels the stars and star sites of the sector.</summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly WindowsModel _windows = null!;

    private readonly List<SimplifiedSolarSystemDiegeticController> _stars = [];
    private StructureData[] _shown = [];

    protected override void Updated()
    {
        Widget.Alpha = _windows.HidesWorld ? 0 : 1;
        var labelled = _sector.HidesLabels ? [] : _sector.Stars;
        if (_shown != labelled) Show(labelled);
        if (_shown.Length == 0) return;
        var multiplier = _sites.CostMultiplier;
        foreach (var star in _stars) star.Refresh(multiplier);
    }

    private void Show(StructureData[] structures)
    {
        _shown = structures;
        _labels.Show<SimplifiedSolarSystemDiegeticController, StructureData>(structures, static (label, structure) => label.InitDiegetic(structure));
        _stars.Clear();
        foreach (var label in _labels.Object.Children.Take(structures.Length)) _stars.Add(label.Get<SimplifiedSolarSystemDiegeticController>()!);
    }
}
