namespace Quenvell.Game;

public sealed class HotSpotDebugModel
{
    public bool IsDrawDebug { get; set; }
}
