/*
 * Turns signals of the game into calls of UIFXController.PlayFX. Created subscribes the handlers
 * for the lifetime of the object, and each handler chooses the effect, its origin and sometimes a
 * target. Unloading and star explosions share PlayResourceEffects, while rewards start from a
 * widget instead of a place in the world. The controller must be on the same object, because
 * Created takes it from there.
 */
namespace Quenvell.UI;

/// <summary>Plays effects in response to events in the game, such as unloading, exploding stars, new buildings and completed missions.</summary>
public sealed class UIFXReactions : SceneComponent
{
    private static readonly Vector3 EquationPlace = new(121, 5, -92);

    [Service] private readonly HudBalances _balances = null!;
    [Service] private readonly UIManager _uiManager = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<UIFXReactions> _logger = null!;

    /// <summary>
    /// Resources already logged as having no effect, so that repeated unloading warns only once for
    /// each.
    /// </summary>
    private readonly HashSet<ResourceTypeEnum> _reported = [];
    private UIFXController _effects = null!;

    protected override void Created()
    {
        // Comes before the subscriptions, because the handlers use the controller without a null
        // check.
        _effects = Object.Get<UIFXController>()!;
        _signalBus.Subscribe<EquationClaimSignal>(OnEquationClaim, Object.Lifetime);
        _signalBus.Subscribe<PlayerStorageUnloadSignal>(OnUnload, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(CheerMission, Object.Lifetime);
        _signalBus.Subscribe<StarExplosionParticleAutoCollectUIFXSignal>(OnStarExplosion, Object.Lifetime);
        _signalBus.Subscribe<UIFXPlayRewardSignal>(OnReward, Object.Lifetime);
        _signalBus.Subscribe<StructureBuildSignal>(OnStructureBuild, Object.Lifetime);
        _signalBus.Subscribe<StructureCreationSignal>(OnStructureCreation, Object.Lifetime);
        _signalBus.Subscribe<TutorialPlaceSignal>(signal => _effects.PlayFX(UIFXTypeEnum.BuildSphere, signal.WorldPosition), Object.Lifetime);
    }

    private void OnEquationClaim() => _effects.PlayFX(UIFXTypeEnum.BuildSphere, EquationPlace);

    private void OnUnload(PlayerStorageUnloadSignal signal) => PlayResourceEffects(signal.Resources, Vector3.Zero);

    private void OnStarExplosion(StarExplosionParticleAutoCollectUIFXSignal signal) => PlayResourceEffects(signal.Resources, signal.SpawnPosition);

    /// <summary>Resources without a burst don't fly.</summary>
    private void OnReward(UIFXPlayRewardSignal signal)
    {
        // PlayFX ignores the type None without a message, so nothing is logged here, unlike in
        // PlayResourceEffects. Without an emitter the particles start from the middle of the
        // screen.
        foreach (var resource in signal.Resources) _effects.PlayFX(ParticleUtils.ResourceToUIFXType(resource), signal.EmitterRect, _balances.Find(resource));
    }

    private void OnStructureBuild(StructureBuildSignal signal) => _effects.PlayFX(UIFXTypeEnum.BuildSphere, signal.WorldPosition);

    private void OnStructureCreation(StructureCreationSignal signal)
    {
        // Other groups get neither the sphere nor the sound from this signal.
        if (signal.StructureGroupType is not (StructureGroupTypeEnum.Graviton or StructureGroupTypeEnum.ConveyorBelt)) return;
        _effects.PlayFX(UIFXTypeEnum.BuildSphere, signal.WorldPosition);
        _signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
    }

    private void CheerMission()
    {
        // The button is origin and target at once, so it also swells. The check matters because
        // PlayFX would replace a missing button by the middle of the screen.
        if (_uiManager.GetUIReference(UITypeEnum.TasksButton) is Widget { ActiveInTree: true } button) _effects.PlayFX(UIFXTypeEnum.Confetti, button, button);
    }

    /// <summary>Plays one effect for each resource, whatever its amount. The particles fly to the balance, or to the button of all resources.</summary>
    private void PlayResourceEffects(Dictionary<ResourceTypeEnum, int> resources, Vector3 origin)
    {
        // Only the keys count, so an entry with the amount 0 plays its effect too.
        foreach (var resource in resources.Keys)
        {
            var type = ParticleUtils.ResourceToUIFXType(resource);
            // None is caught here because PlayFX would drop it silently. Add returns false for a
            // resource that is already in the set, which keeps the warning from repeating.
            if (type != UIFXTypeEnum.None) _effects.PlayFX(type, origin, _balances.Find(resource));
            else if (_reported.Add(resource)) _logger.LogWarning("Resource {Resource} has no ui fx assigned", resource);
        }
    }
}
