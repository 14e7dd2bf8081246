namespace Quenvell.UI;

/// <summary>Darkens the windows behind the topmost one, and keeps the pointer from them. The HUD around them stays in use.</summary>
public sealed class WindowShade : Panel
{
    private readonly List<Widget> _lower = [];

    /// <summary>Those windows; without any it is gone.</summary>
    public void Cover(IEnumerable<Widget> lower)
    {
        _lower.Clear();
        _lower.AddRange(lower);
        Active = _lower.Count > 0;
    }

    protected override bool Contains(Vector2 point)
    {
        var onScreen = ScreenBox.Position + point * (ScreenBox.Width / Area.Width);
        return _lower.Exists(window => window.ScreenBox.Contains(onScreen));
    }
}
