namespace Quenvell.UI;

/// <summary>
/// Places the texts about stars and star sites so that they cover neither each other nor another star. Those where the player can do something come first. The
/// star under the pointer always has its texts. From far away they cover no black hole either, and only change their sides while the player zooms.
/// </summary>
public sealed class StarLabelPlaces(
    CameraManager camera, BlackHoleMediator blackHoles, StarNames names, SignRoom room, HudParts hud, CanvasPointer pointer, Stage stage)
{
    /// <summary>Distance on the screen at which the pointer reaches a star, in units of the canvas.</summary>
    private const float Reach = 34;

    /// <summary>Size of a black hole as seen from far away, in units of the canvas.</summary>
    private const float BlackHoleFromAfar = 40;

    /// <summary>Greatest distance that the pilot moves away from the texts and stars, in units of the canvas.</summary>
    private const float Farthest = 160;

    /// <summary>Smallest change of the camera's height in a tick that counts as zooming. A share of the height.</summary>
    private const float Zoom = 0.001f;

    private static readonly StarSideEnum[] FromAfar = [StarSideEnum.Right, StarSideEnum.Left, StarSideEnum.Below];

    /// <summary>From nearby, texts beside a star would cover its planets.</summary>
    private static readonly StarSideEnum[] OfStar = [StarSideEnum.Below];

    private static readonly StarSideEnum[] OfSite = [StarSideEnum.Below, StarSideEnum.Right, StarSideEnum.Left];

    private readonly List<Box> _taken = [];
    private readonly List<(SimplifiedSolarSystemDiegeticController? Star, Box Area)> _clearings = [];
    private readonly List<Box> _nearby = [];
    private float _height;
    private bool _isZooming;

    /// <summary>Must be called each tick. Returns the label of the star under the pointer, or null.</summary>
    public SimplifiedSolarSystemDiegeticController? Arrange(List<SimplifiedSolarSystemDiegeticController> labels)
    {
        if (stage.Main is not { View: var view }) return null;
        (_isZooming, _height) = (MathF.Abs(view.Position.Y - _height) > Zoom * _height, view.Position.Y);
        _taken.Clear();
        _clearings.Clear();
        foreach (var label in labels)
            if (view.Sees(label.Subject, 0) && label.FindClearing(view) is { } area) _clearings.Add((label, area));
        if (camera.IsFarAway) AddBlackHoles(view);

        var pointed = FindPointed(labels, view);
        if (pointed is not null) Put(pointed, FindSideOfPointed(pointed, view), view, mustFit: camera.IsFarAway);
        foreach (var isImportant in (ReadOnlySpan<bool>)[true, false])
        {
            foreach (var label in labels)
            {
                if (label == pointed || label.IsImportant != isImportant) continue;
                var side = view.Sees(label.Subject, 0) ? FindSide(label, view) : null;
                if (side is { } free) Put(label, free, view);
                label.Place(hasRoom: side is not null, hasRoomForSign: !WayAround.IsTaken(_taken, label.WishSign));
            }
        }

        pointed?.Place(hasRoom: true, hasRoomForSign: true);
        return pointed;
    }

    /// <summary>Returns the shortest way to a place where the pilot covers no texts, and if possible no star. All in pixels.</summary>
    /// <param name="last">The way that the pilot has moved so far.</param>
    public Vector2 FindWay(in Box pilot, Vector2 last)
    {
        var most = new Vector2(Farthest * Canvas.ScaleFor(stage.Screen));
        var around = pilot.Inset(-most.X);
        _nearby.Clear();
        foreach (var texts in _taken) if (texts.Meets(around)) _nearby.Add(texts);
        foreach (var texts in names.Regions) if (texts.Meets(around)) _nearby.Add(texts);
        var count = _nearby.Count;
        foreach (var (_, area) in _clearings) if (area.Meets(around)) _nearby.Add(area);
        if (WayAround.Find(_nearby, hud.FreeArea, pilot, last, most) is { } way) return way;
        _nearby.RemoveRange(count, _nearby.Count - count);
        return WayAround.Find(_nearby, hud.FreeArea, pilot, last, most) ?? default;
    }

    /// <summary>Adds the areas of stars and black holes that labels must not cover from far away.</summary>
    public void AddStars(List<Box> taken)
    {
        foreach (var (_, area) in _clearings) taken.Add(area);
    }

    private void AddBlackHoles(in CameraView view)
    {
        var size = BlackHoleFromAfar * Canvas.ScaleFor(view.Screen);
        foreach (var hole in blackHoles.GetDataFromSave())
            if (view.Sees(hole.WorldPosition, 0)) _clearings.Add((null, Box.Around(view.ToScreen(hole.WorldPosition), size, size)));
    }

    /// <summary>Returns the label under the pointer, or else that of the nearest star there.</summary>
    private SimplifiedSolarSystemDiegeticController? FindPointed(List<SimplifiedSolarSystemDiegeticController> labels, in CameraView view)
    {
        SimplifiedSolarSystemDiegeticController? pointed = null;
        var least = Reach * Canvas.ScaleFor(view.Screen);
        foreach (var label in labels)
        {
            if (label.IsReadable && label.Texts.Contains(pointer.Position)) return label;
            if (!view.Sees(label.Subject, 0)) continue;
            if (Vector2.Distance(view.ToScreen(label.Subject), pointer.Position) is var way && way < least) (pointed, least) = (label, way);
        }

        return pointed;
    }

    /// <summary>Returns a side with room for the texts, or null. From far away they stay on their last side if they can, unless the player zooms.</summary>
    private StarSideEnum? FindSide(SimplifiedSolarSystemDiegeticController label, in CameraView view)
    {
        if (camera.IsFarAway && !_isZooming && IsFree(label, label.Side, view)) return label.Side;
        foreach (var side in camera.IsFarAway ? FromAfar : label.IsSite ? OfSite : OfStar) if (IsFree(label, side, view)) return label.Side = side;
        return null;
    }

    /// <summary>Texts that the player reads stay where they are, even if they become longer.</summary>
    private StarSideEnum FindSideOfPointed(SimplifiedSolarSystemDiegeticController label, in CameraView view) =>
        camera.IsFarAway && label.IsReadable ? label.Side : FindSide(label, view) ?? (camera.IsFarAway ? label.Side : StarSideEnum.Below);

    private bool IsFree(SimplifiedSolarSystemDiegeticController label, StarSideEnum side, in CameraView view)
    {
        var texts = label.FindTexts(side, view);
        foreach (var (star, area) in _clearings) if (star != label && area.Meets(texts)) return false;
        return !WayAround.IsTaken(_taken, texts) && !label.IsHiddenAt(texts);
    }

    private void Put(SimplifiedSolarSystemDiegeticController label, StarSideEnum side, in CameraView view, bool mustFit = false)
    {
        var texts = label.FindTexts(side, view);
        var way = mustFit ? room.FindWay(texts, SignRank.Map) : default;
        texts = texts.Moved(way.X, way.Y);
        label.MoveTexts(texts, view);
        _taken.Add(texts);
    }
}
