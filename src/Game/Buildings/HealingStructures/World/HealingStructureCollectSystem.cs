namespace Quenvell.Game.ECS;

/// <summary>
/// Heals a hurt player who lies down in the med pod, as far as his wallet reaches. Until he lies in it he reads what that takes, and can fly on.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, StructureSitesSO sites, PlayerHealthManager health, PlayerPace pace, HealingStructureCollectModel model,
    ResourcesMediator wallet, ParticleCollectAnimation animation, BalancePlaces balances, GameTime time, SignalBus signalBus) : IWorldSystem
{
    private double? _since;

    /// <summary>The player floats into the tub.</summary>
    public bool HasPatient => _since is not null;

    public void Update()
    {
        if (FindTreatment() is not var (healed, cost, pod))
        {
            _since = null;
            return;
        }

        _since ??= time.Elapsed;
        if (time.Elapsed - _since < model.SecondsToLieDown || !wallet.TryPay(model.ResourceType, cost)) return;
        signalBus.Fire(new ChangePlayerHealthSignal { HealthValue = healed });
        signalBus.Fire(new PlayerHealedSignal(healed, cost, model.ResourceType));
        animation.Burst(new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = cost }, balances.Find, pod);
    }

    private (int Health, int Cost, Vector3 Pod)? FindTreatment()
    {
        if (health.IsFullHealth || health.IsDead || !pace.IsResting || FindPod() is not { } pod) return null;
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)));
        return healed > 0 ? (healed, cost, pod) : null;
    }

    /// <summary>Null unless the player is there.</summary>
    private Vector3? FindPod()
    {
        if (!structures.TryGet(StructureTypeEnum.HealingStructure, out var structure) || !structure.IsBuilt) return null;
        var place = world.Get<Transform>(structures.Find(StructureTypeEnum.HealingStructure)).Position;
        var away = Vector3.Distance(place with { Y = 0 }, world.PlayerPlace() with { Y = 0 });
        return away < sites.Sites[StructureTypeEnum.HealingStructure].Radius ? place : null;
    }
}
