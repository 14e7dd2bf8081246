/*
 * Marks the singularity's entity, so that others find it as a singleton.
 */
namespace Quenvell.Game.ECS;

public struct InitialSingularityComponentData;
