/*
 * Keeps a layer label and two travel buttons in step with the game. Refresh works out all three on
 * creation and again after each of four signals. A click only fires a WormholeSignal built from
 * the layer that is current at that moment, so the display moves on when ChangeLayerSignal comes
 * back.
 */
namespace Quenvell.UI;

/// <summary>Shows the current layer, and takes the player to the next or the previous one.</summary>
public sealed class ScaleIndicatorController : SceneComponent
{
    [Content] private readonly Button _previousLayerButton = null!;
    [Content] private readonly Button _nextLayerButton = null!;
    [Content] private readonly Label _layerText = null!;

    [Service] private readonly ExperienceManager _experience = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>The level from which the player can travel to the next layer, if the story has opened that.</summary>
    public int FeatureUnlockLevel { get; set; } = 2;

    private LayerTypeEnum Here => _views.CurrentLayerType;

    protected override void Created()
    {
        // Here is read on each click, not when the handler is attached, so the step counts from
        // the layer the player is in by then.
        _previousLayerButton.Clicked += () => Travel(Here - 1);
        _nextLayerButton.Clicked += () => Travel(Here + 1);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<QuestFinishSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        _layerText.Text = TravelButton.ScaleName(Here);
        _previousLayerButton.Interactable = _layers.Contains(Here - 1);
        // Going on needs the layer to exist, the player level and the story; going back needs only
        // the layer. With the default of 2, a level 1 player can't go on, whatever the story has
        // opened.
        _nextLayerButton.Interactable =
            _layers.Contains(Here + 1) && _experience.CurrentPlayerLevel >= FeatureUnlockLevel && _milestones.IsOpen(Here + 1);
    }

    private void Travel(LayerTypeEnum layer) => _signalBus.Fire(WormholeSignal.Between(Here, layer));
}
