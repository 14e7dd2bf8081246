namespace Quenvell.Game.ECS;

/// <summary>How far a system is with its step.</summary>
public struct SystemStateComponentData
{
    public SystemTypeEnum SystemType;

    /// <summary>The system is to run once.</summary>
    public bool IsSystemActive;

    /// <summary>It has run.</summary>
    public bool IsJobCompleted;
}
