namespace Quenvell.UI;

/// <summary>
/// The label in front of a building: on its site it says what is missing, afterwards it shows what the building has in it.
/// It belongs to the <see cref="StructureView"/> above it.
/// </summary>
public sealed class StructureDiegeticController : SceneComponent
{
    private const float FromSite = 4;

    [Content] private readonly SiteDiegetic _diegeticNotBuild = null!;
    [Content] private readonly Widget _diegeticBuild = null!;

    private StructureManager _structures = null!;
    private HudShade _shade = null!;
    private PlacedLabels _labels = null!;
    private StructureView? _view;
    private string _name = "";
    private Dictionary<ResourceTypeEnum, int>? _missing;

    public void Init(StructureManager structures, HudShade shade, PlacedLabels labels) => (_structures, _shade, _labels) = (structures, shade, labels);

    protected override void Created() => _labels.Add((Widget)Object);

    protected override void Started()
    {
        _view = Object.GetInParents<StructureView>();
        if (_view is null) return;
        _name = _structures.GetBlueprint(_view.Structure).StructureName;
        if (_diegeticBuild.Find("Title") is Label title) title.Text = _name;
        Object.Jump(StructurePlace.Before(_view.Site.Radius + FromSite));
    }

    protected override void Updated()
    {
        if (_view is null) return;
        ((Widget)Object).Alpha = _view.IsThere ? _shade.AlphaAt(Object.WorldPosition) : 0;
        _diegeticBuild.Active = _view.IsBuilt;
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        if (_view.Missing == _missing) return;
        _missing = _view.Missing;
        _diegeticNotBuild.Show(_name, _missing);
    }
}
