namespace Quenvell.UI;

/// <summary>
/// Places the texts about stars and star sites so that they cover neither each other nor another star. Those where the player can do something come first. The
/// star under the pointer always has its texts.
/// </summary>
internal sealed class StarLabelPlaces(CameraManager camera, PlayerFlight flight, HudParts hud, CanvasPointer pointer, Stage stage)
{
    /// <summary>Distance on the screen at which the pointer reaches a star, in units of the canvas.</summary>
    private const float Reach = 34;

    private static readonly StarSideEnum[] Sides = Enum.GetValues<StarSideEnum>();

    private readonly List<Box> _taken = [];
    private readonly List<(SimplifiedSolarSystemDiegeticController Star, Box Area)> _clearings = [];

    /// <summary>Must be called each tick. Returns the label of the star under the pointer, or null.</summary>
    public SimplifiedSolarSystemDiegeticController? Arrange(List<SimplifiedSolarSystemDiegeticController> labels)
    {
        if (stage.Main is not { View: var view }) return null;
        _taken.Clear();
        _clearings.Clear();
        foreach (var label in labels)
            if (view.Sees(label.Subject, 0) && label.FindClearing(view) is { } area) _clearings.Add((label, area));

        var pointed = FindPointed(labels, view);
        if (pointed is not null) Put(pointed, FindSide(pointed, view) ?? (camera.IsFarAway ? pointed.Side : StarSideEnum.Below), view);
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

    /// <summary>Returns a side with room for the texts, or null. From far away they stay on their last side if they can.</summary>
    private StarSideEnum? FindSide(SimplifiedSolarSystemDiegeticController label, in CameraView view)
    {
        if (!camera.IsFarAway) return IsFree(label, StarSideEnum.Below, view) ? StarSideEnum.Below : null;
        if (IsFree(label, label.Side, view)) return label.Side;
        foreach (var side in Sides) if (IsFree(label, side, view)) return label.Side = side;
        return null;
    }

    private bool IsFree(SimplifiedSolarSystemDiegeticController label, StarSideEnum side, in CameraView view)
    {
        var texts = label.FindTexts(side, view);
        foreach (var (star, area) in _clearings) if (star != label && area.Meets(texts)) return false;
        return !WayAround.IsTaken(_taken, texts) && !IsHidden(label, texts);
    }

    /// <summary>From far away, names keep their places while the player flies past.</summary>
    private bool IsHidden(SimplifiedSolarSystemDiegeticController label, in Box texts) => camera.IsFarAway && flight.IsMoving
        ? hud.IsAnyOver(texts) || !WayAround.IsInside(hud.FreeArea, texts)
        : label.IsHiddenAt(texts);

    private void Put(SimplifiedSolarSystemDiegeticController label, StarSideEnum side, in CameraView view)
    {
        var texts = label.FindTexts(side, view);
        label.MoveTexts(texts, view);
        _taken.Add(texts);
    }
}
