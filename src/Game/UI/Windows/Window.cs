namespace Quenvell.UI;

/// <summary>Marks an object as the window of one kind. It is hidden until a signal names it.</summary>
public sealed class Window : SceneComponent
{
    /// <summary>Stays free around it on a small screen, as a part of the window.</summary>
    private const float Surroundings = 0.03f;

    private PlayerHolds _holds = null!;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>A message that only passes over the screen: the game stays clear behind it and can be played.</summary>
    public bool IsPassing { get; set; }

    /// <summary>The world stays clear behind it, as it shows something there. The player can't steer.</summary>
    public bool ShowsWorld { get; set; }

    /// <summary>It goes only by an answer in it, not with all the others, and the buttons around the world wait for that too.</summary>
    public bool NeedsAnswer { get; set; }

    /// <summary>The content file that it was made from.</summary>
    internal string File { get; set; } = "";

    /// <summary>The player has heard it open.</summary>
    internal bool WasOpen { get; set; }

    /// <summary>Content has changed since it was made.</summary>
    internal bool IsOld { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    public void Init(PlayerHolds holds) => _holds = holds;

    protected override void Created() => Object.Active = false;

    protected override void Enabled()
    {
        if (NeedsAnswer) _holds.Take($"{WindowType}", PlayerHoldEnum.Buttons, WhileEnabled);
    }

    protected override void LateUpdated() => Fit((Widget)Object);

    /// <summary>It shrinks where the screen is too small for it and for the picture that stands out of it.</summary>
    private static void Fit(Widget window)
    {
        if (window.Canvas?.ScreenBox is not { Width: > 0 } screen) return;
        var box = window.ScreenBox;
        var above = window.Find("Picture") is Widget { ActiveInTree: true } picture ? Math.Max(0, box.Y - picture.ScreenBox.Y) : 0;
        var needed = Math.Max((box.Height + 2 * above) / screen.Height, box.Width / screen.Width) * (1 + Surroundings);
        if (needed > 0) window.Scale = new Vector3(Math.Min(1, window.Scale.X / needed));
    }
}
