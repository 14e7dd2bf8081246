namespace Quenvell.UI;

/// <summary>Marks an object as the window of one kind. It is hidden until a signal names it.</summary>
public sealed class Window : SceneComponent
{
    public WindowTypeEnum WindowType { get; set; }

    /// <summary>A message that only passes over the screen: the game stays clear behind it and can be played.</summary>
    public bool IsPassing { get; set; }

    /// <summary>The world stays clear behind it, as it shows something there. The player can't steer.</summary>
    public bool ShowsWorld { get; set; }

    /// <summary>It goes only by an answer in it, not with all the others.</summary>
    public bool NeedsAnswer { get; set; }

    /// <summary>The content file that it was made from.</summary>
    internal string File { get; set; } = "";

    /// <summary>The player has heard it open.</summary>
    internal bool WasOpen { get; set; }

    /// <summary>Content has changed since it was made.</summary>
    internal bool IsOld { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    protected override void Created() => Object.Active = false;
}
