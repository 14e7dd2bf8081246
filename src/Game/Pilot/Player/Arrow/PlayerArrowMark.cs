namespace Quenvell.Game;

/// <summary>Knows where the arrow in front of the pilot is, so that other things can leave it free.</summary>
public sealed class PlayerArrowMark(OpenBillboards billboards, HudParts hud, Stage stage)
{
    /// <summary>In world units.</summary>
    private const float Radius = 4;

    /// <summary>Null if the arrow is faint or invisible.</summary>
    public Vector3? Place { get; set; }

    public Vector3 Goal { get; set; }

    /// <summary>The area of the arrow in pixels. Null if there is no arrow.</summary>
    public Box? Area => Place is { } place ? AreaAt(place) : null;

    /// <summary>Whether a billboard covers much of the arrow.</summary>
    public bool IsCovered => Area is { } area && billboards.IsAnyOver(area.Inset(area.Width / 4));

    /// <summary>Returns whether something in this area of the screen would cover the arrow.</summary>
    public bool IsUnder(in Box box) => Area is { } area && area.Meets(box);

    /// <summary>Returns whether the player would see the whole arrow at this place, without the HUD over it.</summary>
    public bool IsClearAt(Vector3 place) => AreaAt(place) is { } area && WayAround.IsInside(hud.FreeArea, area) && !hud.IsAnyOver(area);

    private Box? AreaAt(Vector3 place)
    {
        if (stage.Main?.View is not { } view) return null;
        var ground = view.Sunk(place);
        var middle = view.ToPicture(ground);
        var size = 2 * Vector2.Distance(middle, view.ToPicture(ground + Radius * view.Right));
        return Box.Around(middle, size, size);
    }
}
