namespace Quenvell.UI;

/// <summary>Darkens what lies behind the topmost window, and keeps the pointer from it. The HUD around the windows stays in use.</summary>
public sealed class WindowShade : Panel
{
    private static readonly Colour OverWindows = Palette.Ink.WithAlpha(0.3f);

    /// <summary>They shine no longer.</summary>
    private static readonly Vector3 DimmedGlow = new(0, 44, 0.5f);

    private readonly List<Panel> _lower = [];

    private bool _coversScreen;

    /// <summary>The player has pressed beside the topmost window, on what lies behind it.</summary>
    public event Action? Pressed;

    protected override bool TakesPresses => true;

    /// <summary>Each window is darkened by itself, so that none gets the shade of another. Without anything to cover it is gone.</summary>
    /// <param name="lower">The windows behind the topmost one.</param>
    /// <param name="coversScreen">A scene has taken the game's place, with buttons of its own.</param>
    public void Cover(IEnumerable<Panel> lower, bool coversScreen)
    {
        _coversScreen = coversScreen;
        foreach (var window in _lower) window.Overlay = null;
        _lower.Clear();
        _lower.AddRange(lower);
        foreach (var window in _lower) window.Overlay = new Surface { Radius = window.Radius, Fill = OverWindows, Shadow = DimmedGlow };
        Active = _lower.Count > 0 || coversScreen;
    }

    protected override void OnPointerUp(Vector2 point, bool isOver)
    {
        if (isOver) Pressed?.Invoke();
    }

    protected override void Draw(Painter paint)
    {
        if (_coversScreen) base.Draw(paint);
    }

    protected override bool Contains(Vector2 point)
    {
        var onScreen = ScreenBox.Position + point * (ScreenBox.Width / Area.Width);
        return _coversScreen || _lower.Exists(window => window.ScreenBox.Contains(onScreen));
    }
}
