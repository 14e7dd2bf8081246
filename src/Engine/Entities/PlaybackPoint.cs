namespace Corvamere.Engine;

/// <summary>The moments of a tick at which noted changes are made, in their order.</summary>
public enum PlaybackPoint
{
    BeginInitialization,
    BeginSimulation,

    /// <summary>After the late simulation and before the presentation.</summary>
    EndSimulation,
}
