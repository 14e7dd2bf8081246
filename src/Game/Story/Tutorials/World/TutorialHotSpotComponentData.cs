namespace Quenvell.Game.ECS;

/// <summary>Stands for particles that the player is asked to catch, until he has them all.</summary>
public struct TutorialHotSpotComponentData;

/// <summary>One of these particles.</summary>
public struct TutorialParticleComponentData;
