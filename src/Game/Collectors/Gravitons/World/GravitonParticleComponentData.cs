namespace Quenvell.Game.ECS;

/// <summary>A particle that a graviton holds. It still drifts, but it is nobody else's.</summary>
public struct GravitonParticleComponentData
{
    public Entity Graviton;

    /// <summary>On the ground.</summary>
    public Vector3 GravitonPosition;

    public float MaxDistanceFromGraviton;
}
