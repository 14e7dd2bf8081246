namespace Quenvell.Game;

/// <summary>
/// The pushes that draw particles into a ring around a graviton and keep them turning there. Distances are parts of the greatest
/// one, at which it takes hold of them; all pushes change with the distance without a step.
/// </summary>
public sealed class GravitonParticleMovementRestrictionForce
{
    /// <summary>Nearer than this a particle is pushed away.</summary>
    public float ContactDistanceNormalized { get; init; } = 0.3f;

    /// <summary>From here on it is drawn in.</summary>
    public float NonContactDistanceNormalized { get; init; } = 0.7f;

    /// <summary>For each unit of distance. Above 0 it leads away from the graviton, below 0 towards it.</summary>
    public float ZeroDistanceForce { get; init; } = 12;

    public float ContactForce { get; init; } = 4;

    public float NonContactForce { get; init; } = -4;

    public float MaxDistanceForce { get; init; } = -5;

    /// <summary>For each unit of distance, along the ring.</summary>
    public float ContactOrbitingForce { get; init; } = 4;

    public float FarOrbitingForce { get; init; } = 3;

    /// <summary>The part of its speed that a particle loses in a second.</summary>
    public float ContactDampingForce { get; init; } = 4;

    public float FarDampingForce { get; init; } = 3.5f;

    public float GetAttractionForce(float distance, float maxDistance)
    {
        var (at, near, far) = (Math.Min(distance, maxDistance), ContactDistanceNormalized * maxDistance, NonContactDistanceNormalized * maxDistance);
        if (at < near) return float.Lerp(ZeroDistanceForce, ContactForce, at / near);
        return at < far
            ? float.Lerp(ContactForce, NonContactForce, (at - near) / (far - near))
            : float.Lerp(NonContactForce, MaxDistanceForce, (at - far) / (maxDistance - far));
    }

    public float GetOrbitingForce(float distance, float maxDistance) =>
        float.Lerp(ContactOrbitingForce, FarOrbitingForce, BeyondContact(distance, maxDistance));

    public float GetDampingForce(float distance, float maxDistance) =>
        float.Lerp(ContactDampingForce, FarDampingForce, BeyondContact(distance, maxDistance));

    private float BeyondContact(float distance, float maxDistance)
    {
        var near = ContactDistanceNormalized * maxDistance;
        return Math.Clamp((distance - near) / (maxDistance - near), 0, 1);
    }
}
