namespace Quenvell.UI;

/// <summary>Marks an object as the window of one kind. It is hidden until a signal names it.</summary>
public sealed class Window : SceneComponent
{
    public WindowTypeEnum WindowType { get; set; }

    /// <summary>A message that only passes over the screen: the game stays clear behind it and can be played.</summary>
    public bool IsPassing { get; set; }

    /// <summary>It goes only by an answer in it, not by the Escape key.</summary>
    public bool NeedsAnswer { get; set; }

    /// <summary>The content file that it was made from.</summary>
    internal string File { get; set; } = "";

    /// <summary>Content has changed since it was made.</summary>
    internal bool IsOld { get; set; }

    public bool IsOpen => Object.ActiveInTree;

    protected override void Created() => Object.Active = false;
}
