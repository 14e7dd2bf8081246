namespace Quenvell.UI;

/// <summary>
/// The label in front of a building. At a site it shows what is missing, later the state of the building. It belongs to the
/// <see cref="StructureView"/> among its parents.
/// </summary>
public sealed class StructureDiegeticController : WidgetComponent
{
    /// <summary>Distance of the label's upper edge from the middle, as a share of the site's radius.</summary>
    private const float Front = 0.95f;

    [Content] private readonly SiteDiegetic _diegeticNotBuild = null!;
    [Content] private readonly Widget _diegeticBuild = null!;

    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly PlayerOnScreen _pilot = null!;

    private StructureView? _view;
    private string _name = "";
    private Dictionary<ResourceTypeEnum, int>? _missing;

    protected override void Started()
    {
        _view = Object.GetInParents<StructureView>();
        if (_view is null) return;
        _name = _structures.GetBlueprint(_view.Structure).StructureName;
        if (_diegeticBuild.Find("Title") is Label title) title.Text = _name;
        Object.Jump(StructurePlace.Before(Front * _view.Site.Radius));
    }

    protected override void Updated()
    {
        if (_view is null) return;
        _diegeticBuild.Active = _view.IsBuilt;
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        Widget.Alpha = _diegeticBuild.Active || _diegeticNotBuild.Object.Active ? _pilot.VisibilityOf(Widget) : 0;
        if (_view.Missing == _missing) return;
        _missing = _view.Missing;
        _diegeticNotBuild.Show(_name, _missing);
    }
}
