namespace Quenvell.Game.ECS;

public sealed class PlayerCleanerSystemParameters : ISystemParameters;

/// <summary>Takes a dead player out of the world, with everything that flew to him, and asks how he wants to come back.</summary>
public sealed class PlayerRespawnSystem(World world, PlayerManager player, SignalBus signalBus, Waits waits, Lifetime lifetime)
    : ScenarioSystem<PlayerCleanerSystemParameters>(SystemTypeEnum.PlayerCleanerSystem)
{
    /// <summary>He sees what has happened first, and presses nothing that he meant for something else.</summary>
    private const double SecondsToNotice = 1.2;

    protected override void Run(PlayerCleanerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.DestroyAll<PlayerCharacterComponentData>();
        commands.DestroyAll<CollectAnimationComponentData>();
        waits.Start(Ask);
    }

    private async Task Ask()
    {
        await waits.Seconds(SecondsToNotice, lifetime);
        if (!player.IsPlayerAlive) signalBus.Fire(new PlayerRespawnWindowSignal { WindowType = WindowTypeEnum.PlayerRespawnWindow, State = true });
    }
}
