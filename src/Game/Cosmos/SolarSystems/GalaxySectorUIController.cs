namespace Quenvell.UI;

/// <summary>
/// Labels the stars and star sites of the sector, so that no label lies on another. From far away only the nearest site has one, and stars with wishes come
/// before others. A star under the pointer always shows its name.
/// </summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    /// <summary>Distance on the screen at which the pointer reaches a star, in units of the canvas.</summary>
    private const float Reach = 34;

    private static readonly StarSideEnum[] Sides = Enum.GetValues<StarSideEnum>();

    [Content] private readonly ItemList _labels = null!;

    private readonly List<Box> _taken = [];
    private GalaxySectorController _sector = null!;
    private StarSites _sites = null!;
    private WindowsModel _windows = null!;
    private PlayerHolds _holds = null!;
    private CameraManager _camera = null!;
    private World _world = null!;
    private StarNames _names = null!;
    private CanvasPointer _pointer = null!;
    private Stage _stage = null!;
    private PlayerFlight _flight = null!;
    private HudParts _hud = null!;
    private StructureData[]? _shown;

    public void Init(
        GalaxySectorController sector, StarSites sites, WindowsModel windows, PlayerHolds holds, CameraManager camera, World world,
        StarNames names, CanvasPointer pointer, Stage stage, PlayerFlight flight, HudParts hud)
    {
        (_sector, _sites, _windows, _holds) = (sector, sites, windows, holds);
        (_camera, _world, _names, _pointer, _stage, _flight, _hud) = (camera, world, names, pointer, stage, flight, hud);
    }

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld || _holds.IsHeld(PlayerHoldEnum.Labels) ? 0 : 1;
        if (_shown != _sector.Labels)
        {
            _shown = _sector.Labels;
            _labels.Show<SimplifiedSolarSystemDiegeticController, StructureData>(_shown, static (label, structure) => label.InitDiegetic(structure));
        }

        _names.Pointed = null;
        if (_shown.Length == 0) return;
        var multiplier = _sites.CostMultiplier;
        var only = _camera.IsFarAway ? FindNearestSite(_shown) : null;
        for (var i = 0; i < _shown.Length; i++) LabelAt(i).Refresh(multiplier, only is null || only == _shown[i]);
        MakeRoom(_shown.Length);
    }

    /// <summary>The star under the pointer has the first right to its texts, then those where the player can do something.</summary>
    private void MakeRoom(int labels)
    {
        if (_stage.Main is not { View: var view }) return;
        _taken.Clear();
        var pointed = FindPointed(view, labels);
        if (pointed is { } first && LabelAt(first) is var wanted && !TryFindRoom(wanted, view, labels))
            PutTexts(wanted, SideOf(wanted), wanted.FindTexts(SideOf(wanted), view), view);
        foreach (var isImportant in (ReadOnlySpan<bool>)[true, false])
        {
            for (var i = 0; i < labels; i++)
            {
                var label = LabelAt(i);
                if (i == pointed || label.IsImportant != isImportant) continue;
                var hasRoom = view.Sees(label.Subject, 0) && TryFindRoom(label, view, labels);
                label.Place(hasRoom, hasRoomForSign: !WayAround.IsTaken(_taken, label.WishSign));
            }
        }

        _names.Pointed = pointed is { } chosen ? LabelAt(chosen) : null;
        _names.Pointed?.Place(hasRoom: true, hasRoomForSign: true);
    }

    /// <summary>Tries the present side of the star first, so that texts don't jump without need.</summary>
    private bool TryFindRoom(SimplifiedSolarSystemDiegeticController label, in CameraView view, int labels)
    {
        var present = SideOf(label);
        if (TryMove(present, view)) return true;
        if (!_camera.IsFarAway) return false;
        foreach (var side in Sides) if (side != present && TryMove(side, view)) return true;
        return false;

        bool TryMove(StarSideEnum side, in CameraView view)
        {
            var texts = label.FindTexts(side, view);
            if (WayAround.IsTaken(_taken, texts) || CoversOther(label, texts, view, labels) || IsHiddenAt(label, texts)) return false;
            PutTexts(label, side, texts, view);
            return true;
        }
    }

    /// <summary>On the far map, names keep their places while the player flies past.</summary>
    private bool IsHiddenAt(SimplifiedSolarSystemDiegeticController label, in Box texts) =>
        _camera.IsFarAway && _flight.IsMoving ? _hud.IsAnyOver(texts) || !WayAround.IsInside(_hud.FreeArea, texts) : label.IsHiddenAt(texts);

    private StarSideEnum SideOf(SimplifiedSolarSystemDiegeticController label) => _camera.IsFarAway ? label.Side : StarSideEnum.Below;

    private void PutTexts(SimplifiedSolarSystemDiegeticController label, StarSideEnum side, in Box texts, in CameraView view)
    {
        label.MoveTexts(side, texts, view);
        _taken.Add(texts);
    }

    /// <summary>Whether the texts would cover another star, or the sign of a wish there.</summary>
    private bool CoversOther(SimplifiedSolarSystemDiegeticController label, in Box texts, in CameraView view, int labels)
    {
        for (var i = 0; i < labels; i++)
        {
            var other = LabelAt(i);
            if (other != label && view.Sees(other.Subject, 0) && other.FindClearing(view) is { } clearing && clearing.Meets(texts)) return true;
        }

        return false;
    }

    /// <summary>Returns the label under the pointer, or else that of the nearest star there.</summary>
    private int? FindPointed(in CameraView view, int labels)
    {
        int? pointed = null;
        var least = Reach * Canvas.ScaleFor(view.Screen);
        for (var i = 0; i < labels; i++)
        {
            var label = LabelAt(i);
            if (label.IsReadable && label.Texts.Contains(_pointer.Position)) return i;
            if (!view.Sees(label.Subject, 0)) continue;
            if (Vector2.Distance(view.ToScreen(label.Subject), _pointer.Position) is var way && way < least) (pointed, least) = (i, way);
        }

        return pointed;
    }

    private SimplifiedSolarSystemDiegeticController LabelAt(int index) => _labels.Object.Children[index].Get<SimplifiedSolarSystemDiegeticController>()!;

    private StructureData? FindNearestSite(StructureData[] structures)
    {
        var (nearest, least) = ((StructureData?)null, float.PositiveInfinity);
        var player = _world.FindPlayerPlace() ?? default;
        foreach (var structure in structures)
            if (!structure.IsFinished && Vector3.Distance(structure.WorldPosition, player) is var way && way < least) (nearest, least) = (structure, way);

        return nearest;
    }
}
