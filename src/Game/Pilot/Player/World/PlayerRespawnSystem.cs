namespace Quenvell.Game.ECS;

public sealed class PlayerCleanerSystemParameters : ISystemParameters;

/// <summary>Removes the dead pilot and the particles that fly to the pilot, then asks how the player wants to continue.</summary>
public sealed class PlayerRespawnSystem(World world, PlayerManager player, SignalBus signalBus, Waits waits, Lifetime lifetime)
    : ScenarioSystem<PlayerCleanerSystemParameters>(SystemTypeEnum.PlayerCleanerSystem)
{
    /// <summary>Seconds until the question appears, so that the player sees the death first and doesn't click on an answer by accident.</summary>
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
        if (!player.IsPlayerAlive) signalBus.Fire<PlayerRespawnWindowSignal>();
    }
}
