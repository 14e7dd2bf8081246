namespace Corvamere.Engine;

/// <summary>The order of the steps in a tick.</summary>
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

/// <summary>A part of the engine that runs in every tick, even while the game is paused.</summary>
public interface ITickStep
{
    TickStage Stage { get; }

    void Run();
}
