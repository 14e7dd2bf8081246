namespace Quenvell.Game.ECS;

/// <summary>Progress of a system with its current step.</summary>
public struct SystemStateComponentData
{
    public SystemTypeEnum SystemType;

    /// <summary>Whether the system still has to run.</summary>
    public bool IsSystemActive;

    /// <summary>Whether the system has run.</summary>
    public bool IsJobCompleted;
}
