namespace Quenvell.Game.ECS;

/// <summary>Parameters of a step. Each system has its own class for them.</summary>
public interface ISystemParameters;

/// <summary>Parameters that apply themselves to a target.</summary>
public interface IAppliedParameters<in TTarget> : ISystemParameters
{
    void Apply(TTarget target);
}
