namespace Quenvell.Game;

/// <summary>Tells whether the place under the pointer is taken.</summary>
public sealed class OverlapDetectionCompletionSignal
{
    public Vector3 Position;

    public bool IsOverlap;
}
