/*
 * Plays the reward burst when a PlayerVFXSignal of that type arrives, and ignores other types such
 * as None; the subscription is tied to the object's lifetime.
 */
namespace Quenvell.Game;

/// <summary>Plays the effects around the pilot.</summary>
public sealed class PlayerCharacterMonoVFXController : SceneComponent
{
    [Content] private readonly ParticleEffect _rewardBurst = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _signalBus.Subscribe<PlayerVFXSignal>(OnEffect, Object.Lifetime);

    private void OnEffect(PlayerVFXSignal signal)
    {
        if (signal.Type == PlayerVFXTypeEnum.RewardBurst) _rewardBurst.Play();
    }
}
