namespace Quenvell.Game.ECS;

/// <summary>Small motes drift around this particle. They take the colour of the place where it started.</summary>
public readonly record struct ParticleDriftComponentData(Vector2 Start);
