namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that a graviton holds. The particle still moves, but nothing else can take it.</summary>
public struct GravitonParticleComponentData
{
    public Entity Graviton;

    /// <summary>Position on the ground.</summary>
    public Vector3 GravitonPosition;

    public float MaxDistanceFromGraviton;
}
