/*
 * Each update checks the player's health and place, works out what the wallet can pay for, takes
 * the price and then announces the healing. Health isn't changed here but through
 * ChangePlayerHealthSignal, while PlayerHealedSignal lets views such as MedPodView react.
 */
namespace Quenvell.Game.ECS;

/// <summary>Heals a hurt player who is in the med pod, as far as the wallet covers the price.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, PlayerHealthManager health, HealingStructureCollectModel model, ResourcesMediator wallet,
    ParticleCollectAnimation animation, BalancePlaces balances, SignalBus signalBus) : IWorldSystem
{
    private const StructureTypeEnum Pod = StructureTypeEnum.HealingStructure;

    public void Update()
    {
        if (health.IsFullHealth || health.IsDead) return;
        if (!structures.TryGet(Pod, out var structure) || !structure.IsBuilt || !structures.IsAt(Pod, world.PlayerPlace())) return;
        // The saturating conversion caps a balance beyond the int range at int.MaxValue, where a
        // plain cast could give a wrong number.
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)));
        // Payment comes before the signals, so a failed payment gives no health.
        if (healed == 0 || !wallet.TryPay(model.ResourceType, cost)) return;
        signalBus.Fire(new ChangePlayerHealthSignal { HealthValue = healed });
        signalBus.Fire<PlayerHealedSignal>();
        animation.Burst(new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = cost }, balances.Find, world.Get<Transform>(structures.Find(Pod)).Position);
    }
}
