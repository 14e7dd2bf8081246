namespace Quenvell.UI;

/// <summary>
/// Shows the current layer and lets the player travel to the next, the previous or any other one. It is hidden until the player can travel somewhere.
/// </summary>
public sealed class ScaleIndicatorController : SceneComponent
{
    [Content] private readonly Button _previousLayerButton = null!;
    [Content] private readonly Button _nextLayerButton = null!;
    [Content] private readonly Label _layerText = null!;
    [Content] private readonly Widget _stops = null!;

    [Service] private readonly ExperienceManager _experience = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly WayButtons _buttons = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private LayerStop[] _layerStops = [];
    private string _hereText = "";

    /// <summary>The level at which the player can travel to all layers, even to those that the story hasn't opened yet.</summary>
    public int FeatureUnlockLevel { get; set; } = 2;

    private LayerTypeEnum Here => _views.CurrentLayerType;

    private bool IsUnlocked => _experience.CurrentPlayerLevel >= FeatureUnlockLevel;

    protected override void Created()
    {
        LeadTo(_previousLayerButton, -1);
        LeadTo(_nextLayerButton, 1);
        _layerStops = [.. _stops.Children.OfType<LayerStop>()];
        foreach (var stop in _layerStops) stop.Clicked += () => Travel(stop.Target);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<QuestFinishSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    protected override void Updated() =>
        _layerText.Text = Array.Find(_layerStops, static stop => stop.IsOffered) is { Target: var goal }
            ? $"To {TravelButton.ScaleName(goal)}"
            : _hereText;

    private void Refresh()
    {
        _hereText = $"{TravelButton.ScaleName(Here)} scale";
        foreach (var stop in _layerStops)
        {
            stop.IsHere = stop.Target == Here;
            stop.Interactable = stop.Target != Here && CanTravel(stop.Target);
        }

        _previousLayerButton.Interactable = CanTravel(Here - 1);
        _nextLayerButton.Interactable = CanTravel(Here + 1);
        Object.Active = Array.Exists(_layerStops, static stop => stop.Interactable);
    }

    private bool CanTravel(LayerTypeEnum layer) => _layers.Contains(layer) && (IsUnlocked || layer < Here || _milestones.IsOpen(layer));

    private void LeadTo(Button button, int step)
    {
        button.Get<WayLight>()!.LeadsTo = goal => goal.LeadsThrough(Here + step, Here);
        _buttons.Add(button);
        button.Clicked += () => Travel(Here + step);
    }

    private void Travel(LayerTypeEnum layer)
    {
        _way.SetOut(followsIt: false);
        _signalBus.Fire(WormholeSignal.Between(Here, layer));
    }
}
