namespace Corvamere.Engine;

/// <summary>The parts of the world's tick, in their order.</summary>
public enum SystemGroup
{
    Initialization,
    Simulation,

    /// <summary>Steps of fixed length; they run where <see cref="FixedStep"/> stands in the simulation.</summary>
    FixedStep,

    LateSimulation,
    Presentation,
}
