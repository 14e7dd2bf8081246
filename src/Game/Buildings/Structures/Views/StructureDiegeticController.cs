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
    private StructureBlueprintSO? _blueprint;
    private StructureView? _view;
    private int _delivered;

    public void Init(StructureManager structures) => _structures = structures;

    protected override void Started()
    {
        _view = Object.GetInParents<StructureView>();
        if (_view is null) return;
        _blueprint = _structures.GetBlueprint(_view.Structure);
        if (_diegeticBuild.Find("Title") is Label title) title.Text = _blueprint.StructureName;
        Object.Jump(StructurePlace.Before(_view.Site.Radius + FromSite));
    }

    protected override void Updated()
    {
        if (_view is null) return;
        ((Widget)Object).Alpha = _view.IsThere ? 1 : 0;
        _diegeticBuild.Active = _view.IsBuilt;
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        if (_diegeticNotBuild.Object.Active) ShowMissing();
    }

    private void ShowMissing()
    {
        var delivered = _view!.Delivered;
        var sum = 1 + CollectionUtils.Sum(delivered);
        if (sum == _delivered) return;
        _delivered = sum;
        _diegeticNotBuild.Show(_blueprint!.StructureName, CollectionUtils.SubDictionaryByKeys(_blueprint.Resources, delivered));
    }
}
