namespace Corvamere.Engine;

/// <summary>
/// Makes an entity with a <see cref="Transform"/> and a <see cref="Velocity"/> a ball that drifts in the plane and bounces
/// off others. Taken off, the entity lives on and passes through everything.
/// </summary>
/// <param name="Radius">At scale 1; it grows with the entity.</param>
/// <param name="InverseMass">0 moves as its velocity says, whatever hits it.</param>
/// <param name="Damping">The part of its speed that it loses in a second.</param>
public readonly record struct Body(float Radius, float InverseMass = 1, float Damping = 0);
