namespace Quenvell.UI;

/// <summary>Shows in which layer the player is, and takes him one down or up. A beginner has nowhere to go yet and does not see it.</summary>
public sealed class ScaleIndicatorController : SceneComponent
{
    [Content] private readonly Button _previousLayerButton = null!;
    [Content] private readonly Button _nextLayerButton = null!;
    [Content] private readonly Label _layerText = null!;
    [Content] private readonly LayerDots _dots = null!;

    private ExperienceManager _experience = null!;
    private GameECSViewsManager _views = null!;
    private LayersModel _layers = null!;
    private GuidedWay _way = null!;
    private SignalBus _signalBus = null!;

    /// <summary>The player's level from which he can travel to the next layer.</summary>
    public int FeatureUnlockLevel { get; set; } = 2;

    private LayerTypeEnum Here => _views.CurrentLayerType;

    private bool IsUnlocked => _experience.CurrentPlayerLevel >= FeatureUnlockLevel;

    public void Init(ExperienceManager experience, GameECSViewsManager views, LayersModel layers, GuidedWay way, SignalBus signalBus) =>
        (_experience, _views, _layers, _way, _signalBus) = (experience, views, layers, way, signalBus);

    protected override void Created()
    {
        LeadTo(_previousLayerButton, -1);
        LeadTo(_nextLayerButton, 1);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        _layerText.Text = TravelButton.ScaleName(Here);
        _dots.Here = Here;
        _previousLayerButton.Interactable = _layers.Contains(Here - 1);
        _nextLayerButton.Interactable = IsUnlocked && _layers.Contains(Here + 1);
        _nextLayerButton.Get<Refusal>()!.Reason = IsUnlocked ? "Nothing is larger than this" : $"Opens at level {FeatureUnlockLevel}";
        Object.Active = IsUnlocked || Here != LayerTypeEnum.QGP;
    }

    private void LeadTo(Button button, int step)
    {
        var light = button.Get<WayLight>()!;
        light.LeadsTo = goal => goal.LeadsThrough(Here + step, Here);
        button.Clicked += () =>
        {
            _way.SetOut(light.IsLit);
            _signalBus.Fire(new WormholeSignal { LayerToSwitch = Here + step, IsNextLayer = step > 0 });
        };
    }
}
