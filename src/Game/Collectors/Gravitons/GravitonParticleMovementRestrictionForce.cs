namespace Quenvell.Game;

/// <summary>
/// The forces that draw particles into a ring around a graviton and keep them circling. Distances are shares of the maximum distance, at which a graviton takes
/// hold of particles. All forces change gradually with the distance.
/// </summary>
public sealed class GravitonParticleMovementRestrictionForce
{
    /// <summary>The distance at which <see cref="ContactForce"/> acts.</summary>
    public float ContactDistanceNormalized { get; init; } = 0.3f;

    /// <summary>The distance at which <see cref="NonContactForce"/> acts.</summary>
    public float NonContactDistanceNormalized { get; init; } = 0.7f;

    /// <summary>Force per unit of distance. Positive values push away from the graviton, negative values pull towards it.</summary>
    public float ZeroDistanceForce { get; init; } = 12;

    public float ContactForce { get; init; } = 4;

    public float NonContactForce { get; init; } = -4;

    public float MaxDistanceForce { get; init; } = -5;

    /// <summary>Force along the ring, per unit of distance.</summary>
    public float ContactOrbitingForce { get; init; } = 4;

    public float FarOrbitingForce { get; init; } = 3;

    /// <summary>Speed that a particle loses per second, relative to its current speed.</summary>
    public float ContactDampingForce { get; init; } = 4;

    public float FarDampingForce { get; init; } = 3.5f;

    public float GetAttractionForce(float distance, float maxDistance)
    {
        var at = Math.Min(distance, maxDistance);
        var near = ContactDistanceNormalized * maxDistance;
        var far = NonContactDistanceNormalized * maxDistance;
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
