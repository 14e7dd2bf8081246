namespace Corvamere.Engine;

/// <summary>
/// Turns an entity with a <see cref="Transform"/> and a <see cref="Velocity"/> into a ball that drifts in the plane and bounces off other balls. Without this
/// component the entity passes through everything.
/// </summary>
/// <param name="Radius">Radius at scale 1. It grows with the entity's scale.</param>
/// <param name="InverseMass">At 0 the ball isn't affected by collisions.</param>
/// <param name="Damping">Share of its speed that the ball loses per second.</param>
public readonly record struct Body(float Radius, float InverseMass = 1, float Damping = 0);
