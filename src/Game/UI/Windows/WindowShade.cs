namespace Quenvell.UI;

/// <summary>Darkens everything behind the topmost window, and keeps the pointer from it. The HUD around the windows can still be used.</summary>
public sealed class WindowShade : Panel
{
    private static readonly Colour OverWindows = Palette.Ink.WithAlpha(0.3f);

    /// <summary>Replaces the glow of darkened windows.</summary>
    private static readonly Vector3 DimmedGlow = new(0, 44, 0.5f);

    private readonly List<Panel> _lower = [];

    private bool _coversScreen;

    /// <summary>Raised when the player has pressed something behind the topmost window.</summary>
    public event Action? Pressed;

    protected override bool TakesPresses => true;

    /// <summary>
    /// Darkens windows. Each one is darkened separately, so that they don't get darker where they overlap. The shade is hidden if there is nothing to cover.
    /// </summary>
    /// <param name="lower">The windows behind the topmost one.</param>
    /// <param name="coversScreen">Whether a scene has replaced the game. Its buttons must then be covered too.</param>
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
