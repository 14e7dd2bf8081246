namespace Quenvell.Game.ECS;

/// <summary>Stands for the task to catch particles, until the player has caught them all.</summary>
public struct TutorialHotSpotComponentData;

/// <summary>Marks a particle of this task.</summary>
public struct TutorialParticleComponentData;
