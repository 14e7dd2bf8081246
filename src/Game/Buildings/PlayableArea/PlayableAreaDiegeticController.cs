/*
 * Writes the oxygen part of the next level's price on the label, once on enabling and again on
 * each ModifyPlayableAreaSignal. The manager fires that signal when it applies an area, so after a
 * purchase the label changes with the growth.
 */
namespace Quenvell.UI;

/// <summary>The label of the horizon structure, with the price of the next level.</summary>
public sealed class PlayableAreaDiegeticController : SceneComponent
{
    [Content] private readonly Widget _nextLevel = null!;
    [Content] private readonly Widget _icon = null!;
    [Content] private readonly Label _requiredResource = null!;

    [Service] private readonly PlayableAreaManager _area = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ModifyPlayableAreaSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        _nextLevel.Active = _icon.Active = _area.IsIncreaseStructureLevelAvailable;
        // A price without oxygen reads as 0.
        _requiredResource.Text = _area.IsIncreaseStructureLevelAvailable
            ? NumberUtils.ToShortScale(_area.NextLevelRequirements.GetValueOrDefault(ResourceTypeEnum.Oxygen))
            : "Nothing";
    }
}
