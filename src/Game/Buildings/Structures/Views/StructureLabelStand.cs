namespace Quenvell.UI;

/// <summary>
/// Keeps the label of a building on the screen and away from the pilot, their load and their arrow. The label slides down, or up if that is shorter or there
/// is no room below.
/// </summary>
public sealed class StructureLabelStand : WidgetComponent
{
    /// <summary>Distances in units of the canvas: below the player's load, which may have a note, and from other things that the label avoids.</summary>
    private const float BelowLoad = 40, Gap = 8;

    private const float GlideHalfLife = 0.08f;

    private HudParts _hud = null!;
    private PlayerOnScreen _player = null!;
    private PlayerArrowMark _arrow = null!;
    private GameTime _time = null!;
    private float _way;
    private float _aside;

    public void Init(HudParts hud, PlayerOnScreen player, PlayerArrowMark arrow, GameTime time) => (_hud, _player, _arrow, _time) = (hud, player, arrow, time);

    protected override void Updated()
    {
        var box = Widget.ScreenBox;
        var player = _player.WithLoad;
        var height = Widget.Area.Height;
        if (!(box.Height > 0)) return;
        var scale = box.Height / height;
        var home = box.Moved(0, -_way * scale);
        var onScreen = BelowScreen(home) / -scale;
        home = home.Moved(0, onScreen * scale);
        var taken = player;
        if (_arrow.Area is { } arrow && arrow.X < home.Right && arrow.Right > home.X) taken = player.With(arrow);
        var down = Math.Max((player.Bottom - home.Y) / scale + BelowLoad, (taken.Bottom - home.Y) / scale + Gap);
        var up = (taken.Y - home.Bottom) / scale - Gap;
        var isDown = down < -up && BelowScreen(home.Moved(0, down * scale)) == 0;
        var aside = !home.Meets(taken) ? 0 : isDown ? down : up;
        _aside = _aside.Glide(aside, _time.Delta / GlideHalfLife);
        _way = onScreen + _aside;
        Widget.Pivot = new Vector2(0.5f, -_way / height);
    }

    /// <summary>Returns how far the area reaches below the free part of the screen, in pixels.</summary>
    private float BelowScreen(in Box box) => Math.Max(0, box.Bottom - _hud.FreeArea.Bottom);
}
