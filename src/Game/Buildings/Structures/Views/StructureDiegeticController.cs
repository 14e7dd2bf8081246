namespace Quenvell.UI;

/// <summary>
/// The label in front of a building. At a site it shows what is missing, later the state of the building, unless the billboard does. It belongs to the <see
/// cref="StructureView"/> among its parents, and hides while the player is at something else.
/// </summary>
public sealed class StructureDiegeticController : WidgetComponent
{
    /// <summary>Distance of the label's upper edge from the middle, as a share of the site's radius.</summary>
    private const float Front = 0.95f;

    /// <summary>Distances in units of the canvas: below the player's load, which may have a note, and from other things that the label avoids.</summary>
    private const float BelowLoad = 40, Gap = 8;

    private const float GlideHalfLife = 0.08f, FadePerSecond = 6;

    [Content] private readonly SiteDiegetic _diegeticNotBuild = null!;
    [Content] private readonly Widget _diegeticBuild = null!;

    private StructureManager _structures = null!;
    private StructureEntities _entities = null!;
    private HudShade _shade = null!;
    private PlacedLabels _labels = null!;
    private SignRoom _room = null!;
    private OpenBillboards _billboards = null!;
    private PlayerOnScreen _player = null!;
    private PlayerManager _pilot = null!;
    private PlayerAttention _attention = null!;
    private GameTime _time = null!;
    private float _presence = 1;
    private float _way;
    private float _aside;
    private StructureView? _view;
    private string _name = "";
    private Dictionary<ResourceTypeEnum, int>? _missing;

    /// <summary>Whether the label also makes other signs for this place unnecessary when the building is finished. The label of a site always does.</summary>
    public bool TellsAll { get; set; }

    internal void Init(
        StructureManager structures, StructureEntities entities, HudShade shade, PlacedLabels labels, SignRoom room, OpenBillboards billboards,
        PlayerOnScreen player, PlayerManager pilot, PlayerAttention attention, GameTime time)
    {
        (_structures, _entities, _shade, _labels, _room) = (structures, entities, shade, labels, room);
        (_billboards, _player, _pilot, _attention, _time) = (billboards, player, pilot, attention, time);
    }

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
        MakeWay(label);
        var isHidden = IsCovered(_view, label) || IsPlayerElsewhere(_view.Structure) || !_shade.Shows(_view.Object.WorldPosition);
        _presence = _presence.Toward(isHidden ? 0 : 1, FadePerSecond * _time.Delta);
        _diegeticBuild.Active = _view.IsBuilt && !_billboards.IsAnyAbout(_view.Object.WorldPosition, 1);
        _diegeticNotBuild.Object.Active = _view is { IsThere: true, IsBuilt: false };
        label.Alpha = _diegeticBuild.Active || _diegeticNotBuild.Object.Active ? _presence : 0;
        if (_view.Missing == _missing) return;
        _missing = _view.Missing;
        _diegeticNotBuild.Show(_name, _missing, remark: _view.Site.Purpose);
    }

    /// <summary>Whether the pilot or something more important is where the label would be.</summary>
    private bool IsCovered(StructureView view, Widget label) =>
        label.ScreenBox.Meets(_player.Body) || _billboards.IsAnyOver(label.ScreenBox) || _shade.Covers(label) || _labels.IsUnderHeadline(label)
        || (view.IsBuilt && _room.IsUnderSign(label.ScreenBox));

    private bool IsPlayerElsewhere(StructureTypeEnum structure) =>
        _attention.IsAtSomething && _pilot.GetPlayerPosition() is { } player && !_entities.IsAt(structure, player);

    /// <summary>
    /// Keeps the label in the picture and away from the pilot, their load and their arrow. The label slides down, or up if that is shorter or there is no room
    /// below.
    /// </summary>
    private void MakeWay(Widget label)
    {
        var box = label.ScreenBox;
        var player = _player.WithLoad;
        var height = label.Area.Height;
        if (!(box.Height > 0)) return;
        var scale = box.Height / height;
        var home = box.Moved(0, -_way * scale);
        var inPicture = _room.BelowPicture(home) / -scale;
        home = home.Moved(0, inPicture * scale);
        var taken = player;
        if (_room.Arrow is { } arrow && arrow.X < home.Right && arrow.Right > home.X) taken = player.With(arrow);
        var down = Math.Max((player.Bottom - home.Y) / scale + BelowLoad, (taken.Bottom - home.Y) / scale + Gap);
        var up = (taken.Y - home.Bottom) / scale - Gap;
        var isDown = down < -up && _room.BelowPicture(home.Moved(0, down * scale)) == 0;
        var aside = !home.Meets(taken) ? 0 : isDown ? down : up;
        _aside = _aside.Glide(aside, _time.Delta / GlideHalfLife);
        _way = inPicture + _aside;
        label.Pivot = new Vector2(0.5f, -_way / height);
    }
}
