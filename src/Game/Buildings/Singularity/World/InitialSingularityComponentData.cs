namespace Quenvell.Game.ECS;

/// <summary>Marks the initial singularity, in the middle of its layer.</summary>
public struct InitialSingularityComponentData;
