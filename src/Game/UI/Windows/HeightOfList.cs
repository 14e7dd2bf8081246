namespace Quenvell.UI;

/// <summary>Makes a window only as high as its list needs, so that a short list leaves no empty space. The window must have a least size.</summary>
public sealed class HeightOfList : WidgetComponent
{
    /// <summary>Share of the remaining distance that the height changes per tick.</summary>
    private const float Speed = 0.22f;

    [Content] private readonly ScrollView _list = null!;

    private float _mostHeight;

    /// <summary>The current height. Null until the window is visible.</summary>
    private float? _height;

    /// <summary>Whether the upper edge stays in place. Tabs then stay under the pointer when the list becomes longer or shorter.</summary>
    public bool KeepsTop { get; set; }

    protected override void Created() => _mostHeight = Widget.Height;

    protected override void Disabled() => _height = null;

    /// <summary>
    /// The window opens with the height that its list needs now, not with its previous one. It becomes smaller gradually, but larger at once, because the
    /// player may want to press a new row.
    /// </summary>
    protected override void LateUpdated()
    {
        var window = Widget;
        var opens = _height is null;
        if (opens) window.RebuildNow();
        if (_list.Area.Height <= 0 || _list.Children is not [Widget rows, ..]) return;
        var height = Math.Min(_mostHeight, window.Height + rows.Box.Height - _list.Area.Height);
        _height = _height is { } now && now - height > 0.5f ? now + (height - now) * Speed : height;
        var place = Object.Get<Window>()!.Place;
        place.FullHeight = _height.Value;
        place.KeptHeight = KeepsTop ? _mostHeight : 0;
        if (opens) place.Follow();
    }
}
