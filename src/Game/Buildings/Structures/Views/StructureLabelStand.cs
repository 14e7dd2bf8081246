namespace Quenvell.UI;

/// <summary>
/// Keeps the label of a building on the screen and away from the pilot, their load and their arrow. The label stands in front of the building. If there is no
/// room, it steps aside, slides down or stands over the building, whichever is nearest, so that it doesn't cover the building.
/// </summary>
public sealed class StructureLabelStand : WidgetComponent
{
    /// <summary>Distances in units of the canvas: below the player's load, which may have a note, and from other things that the label avoids.</summary>
    private const float BelowLoad = 40, Gap = 8;

    /// <summary>Distance between the label and the top of the building, which leaves room for the tip.</summary>
    private const float OverTop = 16;

    /// <summary>Share of the label's width that it steps aside at most.</summary>
    private const float Edge = 0.3f;

    private const float GlideHalfLife = 0.08f;

    [Content] private readonly Image _tail = null!;

    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly PlayerArrowMark _arrow = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly GameTime _time = null!;

    private StructureView? _view;
    private Vector2 _way;
    private bool _isOver;

    protected override void Started() => _view = Object.GetInParents<StructureView>();

    protected override void Updated()
    {
        if (_view is not { IsThere: true }) return;
        var box = Widget.ScreenBox;
        var size = Widget.Area.Size;
        if (!(box.Height > 0)) return;
        var scale = box.Height / size.Y;
        var home = box.Moved(-_way.X * scale, -_way.Y * scale);
        var aside = FindStepAside(home) / scale;
        _way = _way.Glide(new Vector2(aside, aside == 0 ? FindWay(home, scale) : 0), _time.Delta / GlideHalfLife);
        Widget.Pivot = new Vector2(0.5f, 0) - _way / size;
        _tail.Offset = _tail.Offset with { X = -_way.X };
    }

    /// <summary>
    /// Returns how far the label must step aside if only its edge covers the player, in pixels. Further down it would seem to belong to something else.
    /// </summary>
    private float FindStepAside(in Box home)
    {
        var player = _player.WithLoad;
        if (_isOver || !home.Meets(player) || BelowScreen(home) > 0) return 0;
        var (left, right) = (player.X - home.Right, player.Right - home.X);
        var aside = -left < right ? left : right;
        return MathF.Abs(aside) < home.Width * Edge && !home.Moved(aside, 0).Meets(_arrow.Area ?? default) ? aside : 0;
    }

    /// <summary>Returns how far the label must stand below its usual place, in units of the canvas. Negative if it stands higher.</summary>
    private float FindWay(in Box home, float scale)
    {
        var (player, arrow) = (InColumn(home, _player.WithLoad), InColumn(home, _arrow.Area ?? default));
        var taken = player == default ? arrow : arrow == default ? player : player.With(arrow);
        var isFree = !home.Meets(taken);
        var down = isFree ? 0
            : player == default && arrow.Y > home.Centre.Y ? (arrow.Y - home.Bottom) / scale - Gap // A small step up is enough.
            : Math.Max((player.Bottom - home.Y) / scale + BelowLoad, (taken.Bottom - home.Y) / scale + Gap);
        var over = (_things.BodyOf(_view!.Site.Position, _view.Site.Radius, height: 1).Y - home.Bottom) / scale - OverTop;
        var above = home.Moved(0, over * scale);
        var hasRoomBelow = BelowScreen(home.Moved(0, down * scale)) == 0;
        var hasRoomAbove = above.Y >= _hud.FreeArea.Y && BelowScreen(above) == 0 && !above.Meets(taken);
        // It stays over the building until the place in front is free. Otherwise it would jump while the player flies past.
        Turn(hasRoomAbove && (!hasRoomBelow || (!isFree && (_isOver || -over < down))));
        if (_isOver) return over;
        if (hasRoomBelow) return down;
        var onScreen = BelowScreen(home) / -scale;
        return home.Moved(0, onScreen * scale).Meets(taken) ? (taken.Y - home.Bottom) / scale - Gap : onScreen;
    }

    /// <summary>Returns the area if the label would meet it on its way up or down, or else an empty one.</summary>
    private static Box InColumn(in Box label, in Box area) => area.X < label.Right && area.Right > label.X ? area : default;

    /// <summary>Lets the tip point down at the building if the label is over it.</summary>
    private void Turn(bool isOver)
    {
        if (isOver == _isOver) return;
        _isOver = isOver;
        _styles.Apply(_tail, isOver ? "pin.tail.down" : "pin.tail");
    }

    /// <summary>Returns how far the area reaches below the free part of the screen, in pixels.</summary>
    private float BelowScreen(in Box box) => Math.Max(0, box.Bottom - _hud.FreeArea.Bottom);
}
