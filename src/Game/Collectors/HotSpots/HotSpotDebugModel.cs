namespace Quenvell.Game;

/// <summary>What a developer wants to see of the hot spots.</summary>
public sealed class HotSpotDebugModel
{
    public bool IsDrawDebug { get; set; }
}
