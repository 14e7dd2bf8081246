namespace Quenvell.UI;

/// <summary>Makes a window with a least size as low as its list is, so that a short one leaves no empty hall.</summary>
public sealed class HeightOfList : SceneComponent
{
    /// <summary>Of the way that is left, at each tick.</summary>
    private const float Speed = 0.22f;

    [Content] private readonly ScrollView _list = null!;

    private float _mostHeight;

    /// <summary>Null until the player has seen it.</summary>
    private float? _height;

    /// <summary>Its upper edge stays in place, so that tabs stay under the pointer while what they show is longer or shorter.</summary>
    public bool KeepsTop { get; set; }

    protected override void Created() => _mostHeight = ((Widget)Object).Height;

    protected override void Disabled() => _height = null;

    /// <summary>
    /// It opens with the height that it needs now, not with that of last time. What becomes shorter before his eyes glides. A new row has its room at once: it
    /// may be pressed.
    /// </summary>
    protected override void LateUpdated()
    {
        var (window, opens) = ((Widget)Object, _height is null);
        if (opens) window.RebuildNow();
        if (_list.Area.Height <= 0 || _list.Children is not [Widget rows, ..]) return;
        var height = Math.Min(_mostHeight, window.Height + rows.Box.Height - _list.Area.Height);
        _height = _height is { } now && now - height > 0.5f ? now + (height - now) * Speed : height;
        var place = Object.Get<Window>()!.Place;
        (place.FullHeight, place.KeptHeight) = (_height.Value, KeepsTop ? _mostHeight : 0);
        if (opens) place.Follow();
    }
}
