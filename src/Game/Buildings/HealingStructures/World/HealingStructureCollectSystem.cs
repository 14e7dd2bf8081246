namespace Quenvell.Game.ECS;

/// <summary>
/// Heals a hurt player who rests in the med pod, as far as the wallet covers the price. The price is taken after a moment, so that the player can read it first
/// and fly on.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, PlayerHealthManager health, PlayerPace pace, HealingStructureCollectModel model, FirstDose gift,
    ResourcesMediator wallet, ParticleCollectAnimation animation, BalancePlaces balances, GameTime time, SignalBus signalBus)
    : IWorldSystem
{
    private double? _since;

    /// <summary>Whether the player is about to be healed.</summary>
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
        signalBus.Fire(new PlayerHealedSignal(healed, cost, model.ResourceType, gift.Use()));
        animation.Burst(new Dictionary<ResourceTypeEnum, int> { [model.ResourceType] = cost }, balances.Find, pod);
    }

    /// <summary>Returns null if there is nothing to heal or to pay with.</summary>
    private (int Health, int Cost, Vector3 Pod)? FindTreatment()
    {
        if (health.IsFullHealth || health.IsDead || !pace.IsResting || FindPod() is not { } pod) return null;
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)));
        return healed > 0 ? (healed, cost, pod) : null;
    }

    /// <summary>Returns null unless the player is at the med pod.</summary>
    private Vector3? FindPod() =>
        structures.TryGet(StructureTypeEnum.HealingStructure, out var structure) && structure.IsBuilt
        && structures.IsAt(StructureTypeEnum.HealingStructure, world.PlayerPlace())
            ? world.Get<Transform>(structures.Find(StructureTypeEnum.HealingStructure)).Position
            : null;
}
