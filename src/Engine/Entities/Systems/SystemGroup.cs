namespace Corvamere.Engine;

/// <summary>The parts of the world's tick, in their order.</summary>
public enum SystemGroup
{
    Initialization,
    Simulation,

    /// <summary>Steps of fixed length. They run at the place of the system <see cref="Engine.FixedStep"/> in the simulation.</summary>
    FixedStep,

    LateSimulation,
    Presentation,
}
