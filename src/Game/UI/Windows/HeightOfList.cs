namespace Quenvell.UI;

/// <summary>Makes a window as low as its list is, so that a short one leaves no empty hall.</summary>
public sealed class HeightOfList : SceneComponent
{
    [Content] private readonly ScrollView _list = null!;

    private float _mostHeight;

    protected override void Created() => _mostHeight = ((Widget)Object).Height;

    protected override void LateUpdated()
    {
        if (_list.Area.Height <= 0 || _list.Children is not [Widget rows, ..]) return;
        var window = (Widget)Object;
        window.Height = Math.Min(_mostHeight, window.Height + rows.Box.Height - _list.Area.Height);
    }
}
