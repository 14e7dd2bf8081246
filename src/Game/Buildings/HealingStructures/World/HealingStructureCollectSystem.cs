namespace Quenvell.Game.ECS;

/// <summary>
/// Heals a hurt player who comes to rest at the med pod, as far as his wallet reaches: a few points at a time, so that he sees what it takes and can fly on
/// before it is done.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, StructureSitesSO sites, PlayerHealthManager health, PlayerPace pace, HealingStructureCollectModel model,
    ResourcesMediator wallet, ParticleCollectAnimation animation, BalancePlaces balances, GameTime time, SignalBus signalBus) : IWorldSystem
{
    private double _nextBeat;

    public void Update()
    {
        if (time.Elapsed < _nextBeat || !pace.IsResting || health.IsFullHealth || health.IsDead) return;
        if (!structures.TryGet(StructureTypeEnum.HealingStructure, out var structure) || !structure.IsBuilt) return;
        var place = world.Get<Transform>(structures.Find(StructureTypeEnum.HealingStructure)).Position;
        var away = Vector3.Distance(place with { Y = 0 }, world.PlayerPlace() with { Y = 0 });
        if (away < sites.Sites[StructureTypeEnum.HealingStructure].Radius) Heal(place);
    }

    private void Heal(Vector3 pod)
    {
        var most = (int)Math.Ceiling(health.MaxPlayerHealth * model.SecondsBetweenBeats / model.SecondsForAll);
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)), most);
        if (healed < 1 || !wallet.TryPay(model.ResourceType, cost)) return;
        _nextBeat = time.Elapsed + model.SecondsBetweenBeats;
        signalBus.Fire(new ChangePlayerHealthSignal { HealthValue = healed });
        signalBus.Fire(new PlayerHealedSignal(healed, cost, model.ResourceType, health.IsFullHealth));
        animation.Burst(new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = healed }, balances.Find, pod);
    }
}
