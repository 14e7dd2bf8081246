namespace Quenvell.UI;

/// <summary>Plays the effects that features have bound to their signals, and those of rewards.</summary>
public sealed class FeatureEffects : SceneComponent
{
    [Service] private readonly IEnumerable<FeatureEffect> _effects = [];
    [Service] private readonly HudBalances _balances = null!;
    [Service] private readonly UIManager _uiManager = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<FeatureEffects> _logger = null!;

    private UIFXController _controller = null!;

    /// <summary>Plays the effect for something that was built.</summary>
    public void Build(Vector3 place, bool hasSound = false)
    {
        _controller.PlayFX(UIFXTypeEnum.BuildSphere, place);
        if (hasSound) _signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
    }

    /// <summary>
    /// Plays one effect for each resource, whatever its amount. The particles fly from the place to the balance, or to the button of all resources.
    /// </summary>
    public void Collect(Dictionary<ResourceTypeEnum, int> resources, Vector3 place)
    {
        foreach (var resource in resources.Keys)
        {
            var type = ParticleUtils.ResourceToUIFXType(resource);
            if (type == UIFXTypeEnum.None) _logger.LogWarning("Resource {Resource} has no ui fx assigned", resource);
            else _controller.PlayFX(type, place, _balances.Find(resource));
        }
    }

    /// <summary>Throws confetti from an element of the interface, if it is visible.</summary>
    public void Celebrate(UITypeEnum element)
    {
        if (_uiManager.GetUIReference(element) is Widget { ActiveInTree: true } widget) _controller.PlayFX(UIFXTypeEnum.Confetti, widget, widget);
    }

    protected override void Created()
    {
        _controller = Object.Get<UIFXController>()!;
        _signalBus.Subscribe<UIFXPlayRewardSignal>(OnReward, Object.Lifetime);
        foreach (var effect in _effects) effect.Subscribe(_signalBus, this);
    }

    /// <summary>Resources without a burst don't fly.</summary>
    private void OnReward(UIFXPlayRewardSignal signal)
    {
        foreach (var resource in signal.Resources) _controller.PlayFX(ParticleUtils.ResourceToUIFXType(resource), signal.EmitterRect, _balances.Find(resource));
    }
}
