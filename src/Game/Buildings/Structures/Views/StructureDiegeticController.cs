namespace Quenvell.UI;

/// <summary>
/// The label in front of a building: on its site it says what is missing, afterwards it shows what the building has in it, unless its billboard does.
/// It belongs to the <see cref="StructureView"/> above it.
/// </summary>
public sealed class StructureDiegeticController : SceneComponent
{
    private const float FromSite = 4;

    /// <summary>Over the player, so that both can be seen.</summary>
    private const float Sheer = 0.5f;

    private const float FadePerSecond = 4;

    [Content] private readonly SiteDiegetic _diegeticNotBuild = null!;
    [Content] private readonly Widget _diegeticBuild = null!;

    private StructureManager _structures = null!;
    private HudShade _shade = null!;
    private PlacedLabels _labels = null!;
    private OpenBillboards _billboards = null!;
    private PlayerOnScreen _player = null!;
    private GameTime _time = null!;
    private float _presence = 1;
    private StructureView? _view;
    private string _name = "";
    private Dictionary<ResourceTypeEnum, int>? _missing;

    public void Init(StructureManager structures, HudShade shade, PlacedLabels labels, OpenBillboards billboards, PlayerOnScreen player, GameTime time) =>
        (_structures, _shade, _labels, _billboards, _player, _time) = (structures, shade, labels, billboards, player, time);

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
        var label = (Widget)Object;
        var wanted = _labels.IsUnderHeadline(label) || _shade.Covers(label) ? 0 : label.ScreenBox.Common(_player.Body) is { Width: > 0, Height: > 0 } ? Sheer : 1;
        _presence += Math.Clamp(wanted - _presence, -FadePerSecond * _time.Delta, FadePerSecond * _time.Delta);
        label.Alpha = _view.IsThere ? _presence : 0;
        _diegeticBuild.Active = _view.IsBuilt && !_billboards.StandOver(_view.Object.WorldPosition, 1);
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        if (_view.Missing == _missing) return;
        _missing = _view.Missing;
        _diegeticNotBuild.Show(_name, _missing);
    }
}
