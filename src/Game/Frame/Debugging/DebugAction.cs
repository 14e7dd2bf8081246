namespace Quenvell.Game;

/// <summary>An action in the debug menu. Features add their own with <see cref="DebugBindings"/>.</summary>
/// <param name="Group">The page of the menu that contains the action.</param>
public sealed record DebugAction(string Group, string Text, Action Run);
