namespace Quenvell.Game.ECS;

/// <summary>
/// Heals a hurt player who lies down in the med pod, as far as his wallet reaches. Until he lies in it he reads what that takes, and can fly on.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class HealingStructureCollectSystem(
    World world, StructureEntities structures, PlayerHealthManager health, PlayerPace pace, HealingStructureCollectModel model, ResourcesMediator wallet,
    ParticleCollectAnimation animation, BalancePlaces balances, WindowsModel windows, GameTime time, SignalBus signalBus) : IWorldSystem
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

    /// <summary>Nobody pays for what he can't see.</summary>
    private (int Health, int Cost, Vector3 Pod)? FindTreatment()
    {
        if (health.IsFullHealth || health.IsDead || !pace.IsResting || windows.CoversWorld || FindPod() is not { } pod) return null;
        var (healed, cost) = health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(model.ResourceType)));
        return healed > 0 ? (healed, cost, pod) : null;
    }

    /// <summary>Null unless the player is there.</summary>
    private Vector3? FindPod() =>
        structures.TryGet(StructureTypeEnum.HealingStructure, out var structure) && structure.IsBuilt
        && structures.IsAt(StructureTypeEnum.HealingStructure, world.PlayerPlace())
            ? world.Get<Transform>(structures.Find(StructureTypeEnum.HealingStructure)).Position
            : null;
}
