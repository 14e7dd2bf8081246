namespace Quenvell.UI;

/// <summary>
/// The label in front of a building. At a site it shows what is missing, later the state of the building, unless the billboard does. It belongs to the <see
/// cref="StructureView"/> among its parents, and hides while the player is at something else.
/// </summary>
public sealed class StructureDiegeticController : WidgetComponent
{
    /// <summary>Distance of the label's upper edge from the middle, as a share of the site's radius.</summary>
    private const float Front = 0.95f;

    private const float FadePerSecond = 6;

    [Content] private readonly SiteDiegetic _diegeticNotBuild = null!;
    [Content] private readonly Widget _diegeticBuild = null!;

    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StructureEntities _entities = null!;
    [Service] private readonly HudShade _shade = null!;
    [Service] private readonly PlacedLabels _labels = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly PlayerManager _pilot = null!;
    [Service] private readonly PlayerAttention _attention = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly GameTime _time = null!;

    private float _presence = 1;
    private StructureView? _view;
    private string _name = "";
    private Dictionary<ResourceTypeEnum, int>? _missing;

    /// <summary>Whether the label also makes other signs for this place unnecessary when the building is finished. The label of a site always does.</summary>
    public bool TellsAll { get; set; }

    protected override void Created() => _labels.Add(Widget, () => _view is { } view && (TellsAll || !view.IsBuilt) ? view.Site.Position : null);

    protected override void Started()
    {
        _view = Object.GetInParents<StructureView>();
        if (_view is null) return;
        _name = _structures.GetBlueprint(_view.Structure).StructureName;
        if (_diegeticBuild.Find("Title") is Label title) title.Text = _name;
        Object.Jump(StructurePlace.Before(Front * _view.Site.Radius));
        SignFlight.Lead(Object, _view.Site.Position);
    }

    protected override void Updated()
    {
        if (_view is null) return;
        var label = Widget;
        var isHidden = !_view.IsThere || !_shade.Shows(_view.Object.WorldPosition) || IsPlayerElsewhere(_view) || IsCovered(_view, label.ScreenBox);
        _presence = _presence.Toward(isHidden ? 0 : 1, FadePerSecond * _time.Delta);
        // While billboards are hidden for a moment, the label waits. Otherwise both would be visible when the billboard returns.
        _diegeticBuild.Active = _view.IsBuilt
            && (_holds.IsHeld(PlayerHoldEnum.Billboards) ? _diegeticBuild.Active : !_billboards.IsAnyAbout(_view.Object.WorldPosition, 1));
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        label.Alpha = _diegeticBuild.Active || _diegeticNotBuild.Object.Active ? _presence : 0;
        if (_view.Missing == _missing) return;
        _missing = _view.Missing;
        _diegeticNotBuild.Show(_name, _missing, remark: _view.Site.Purpose);
    }

    /// <summary>Whether the pilot or something more important is where the label would be.</summary>
    private bool IsCovered(StructureView view, in Box label) =>
        label.Meets(_player.Body) || _billboards.IsAnyOver(label) || _shade.Covers(label) || _labels.IsUnderHeadline(label)
        || (view.IsBuilt && _room.IsUnderSign(label));

    /// <summary>Whether the player is at something else, or has a card open in a building that has none.</summary>
    private bool IsPlayerElsewhere(StructureView view) =>
        _attention.IsAtSomething && _pilot.GetPlayerPosition() is { } player
        && ((view.IsBuilt && _billboards.AreAnyOpen) || !_entities.IsAt(view.Structure, player));
}
