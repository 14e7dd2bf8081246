namespace Corvamere.Engine;

/// <summary>The order in which one tick runs through the rooms of the engine.</summary>
public enum TickStage
{
    Input,
    Managers,
    Scenes,
    Waits,
    Tweens,
    World,
    LateScenes,
    Saving,
    End,
}

/// <summary>A part of the engine that takes its turn in every tick, paused ones included.</summary>
public interface ITickStep
{
    TickStage Stage { get; }

    void Run();
}
