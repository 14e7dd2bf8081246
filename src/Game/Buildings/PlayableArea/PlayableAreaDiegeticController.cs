namespace Quenvell.UI;

/// <summary>The label of the horizon structure, with the price of the next level.</summary>
public sealed class PlayableAreaDiegeticController : SceneComponent
{
    [Content] private readonly Widget _notMaxLevel = null!;
    [Content] private readonly Widget _maxLevel = null!;
    [Content] private readonly Amounts _price = null!;

    [Service] private readonly PlayableAreaManager _area = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ModifyPlayableAreaSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        _notMaxLevel.Active = _area.IsIncreaseStructureLevelAvailable;
        _maxLevel.Active = !_area.IsIncreaseStructureLevelAvailable;
        _price.Show(CollectionUtils.ToAmounts(_area.NextLevelRequirements));
    }
}
