namespace Quenvell.Game.ECS;

/// <summary>What a step hands to its system. Each system has its own class, named after it.</summary>
public interface ISystemParameters;

/// <summary>Parameters that need no system's turn: they change the target themselves, at once.</summary>
public interface IAppliedParameters<in TTarget> : ISystemParameters
{
    void Apply(TTarget target);
}
