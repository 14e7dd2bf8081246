namespace Quenvell.UI;

/// <summary>
/// Moves the label of a planet around it if it would be hidden otherwise, and chooses the side that stays free the longest. While another label or planet only
/// passes, the label stays where it is.
/// </summary>
public sealed class PlanetLabelSide : WidgetComponent
{
    /// <summary>Other things that cover the label for a shorter time only pass it.</summary>
    private const double SecondsToPass = 0.5;

    /// <summary>A label without room looks for a free side this often.</summary>
    private const double SecondsBetweenSearches = 0.2;

    /// <summary>Half-life of the movement to another side, in seconds.</summary>
    private const float GlideHalfLife = 0.07f;

    /// <summary>Distance between the label and its planet, in units of the canvas.</summary>
    private const float Gap = 16;

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private Vector2 _side = Vector2.UnitY;
    private Vector2 _rest; // How far the label still is from its side, in pixels.
    private double _fitsUntil; // When the label last fitted on its side.
    private double _nextSearch;
    private Vector2? _middle; // Where the planet was on the screen in the last frame, or null if the label was hidden.

    /// <param name="planet">Area of the planet with its town, or null while the label is hidden.</param>
    /// <param name="taken">Areas of the labels that were placed before. The area of this label is added.</param>
    /// <param name="worlds">Areas of all planets.</param>
    internal void MakeRoom(Box? planet, List<Box> taken, List<Box> worlds)
    {
        var speed = planet is { } now && _middle is { } before && _time.Delta > 0 ? (now.Centre - before) / _time.Delta : default;
        _middle = planet?.Centre;
        var (pin, clear) = (Object.Get<Pin>()!, Object.Get<ClearOfHud>()!);
        if (planet is not { } body || pin.Point is not { } place || _stage.Main is not { } camera) return;
        var scale = Canvas.ScaleFor(_stage.Screen);
        var around = new PlanetSurroundings(body, Widget.Area.Size * scale, Gap * scale, speed, clear, taken, worlds);

        var fits = ChooseSide(around);
        var box = around.At(_side);
        _rest = _rest.Glide(default, _time.Delta / GlideHalfLife);
        pin.Aside = (box.Centre + _rest - camera.View.ToScreen(place)) / scale;
        clear.IsUnderOther = !fits && around.IsOnOther(box);
        if (!clear.IsUnderOther) taken.Add(box);
    }

    /// <summary>Looks for another side if necessary. Returns whether the label fits, or something only passes it.</summary>
    private bool ChooseSide(in PlanetSurroundings around)
    {
        if (Widget.IsHovered || !around.IsHidden(_side)) _fitsUntil = _time.Elapsed;
        if (_time.Elapsed - _fitsUntil <= SecondsToPass) return true;
        if (_time.Elapsed < _nextSearch) return false;
        _nextSearch = _time.Elapsed + SecondsBetweenSearches;
        if (around.FindFreest() is not { } side) return false;
        _rest = Widget.Alpha > 0 ? _rest + around.At(_side).Position - around.At(side).Position : default;
        _fitsUntil = _time.Elapsed;
        _side = side;
        return true;
    }
}
