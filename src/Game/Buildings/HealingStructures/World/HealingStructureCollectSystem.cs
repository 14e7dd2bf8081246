namespace Quenvell.Game.ECS;

/// <summary>Heals a hurt player who is in the med pod, as far as his wallet reaches.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, StructureSitesSO sites, PlayerHealthManager health, HealingStructureCollectModel model, ResourcesMediator wallet,
    ParticleCollectAnimation animation, BalancePlaces balances, SignalBus signalBus) : IWorldSystem
{
    public void Update()
    {
        if (health.IsFullHealth || health.IsDead || !structures.TryGet(StructureTypeEnum.HealingStructure, out var structure) || !structure.IsBuilt) return;
        var pod = structures.Find(StructureTypeEnum.HealingStructure);
        var place = world.Get<Transform>(pod);
        var player = world.PlayerPlace();
        if (Vector3.Distance(place.Position with { Y = 0 }, player with { Y = 0 }) >= sites.Sites[StructureTypeEnum.HealingStructure].Radius) return;
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)));
        if (healed < 1 || !wallet.TryPay(model.ResourceType, cost)) return;
        signalBus.Fire(new ChangePlayerHealthSignal { HealthValue = healed });
        signalBus.Fire(new PlayerHealedSignal(healed, cost, model.ResourceType));
        animation.Burst(new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = cost }, balances.Find, place.Position);
    }
}
