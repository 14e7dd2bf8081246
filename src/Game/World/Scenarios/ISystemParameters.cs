namespace Quenvell.Game.ECS;

/// <summary>Parameters of a step. Each system has its own class for them.</summary>
public interface ISystemParameters;
