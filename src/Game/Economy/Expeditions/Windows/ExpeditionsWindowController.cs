namespace Quenvell.UI;

/// <summary>
/// The window with the expeditions to choose from. There is only one crew, so no expedition can set out until the last one is back and claimed.
/// </summary>
public sealed class ExpeditionsWindowController : SceneComponent
{
    [Content] private readonly ItemList _expeditions = null!;

    [Service] private readonly ExpeditionManager _expeditionManager = null!;

    private int _shownChanges;

    protected override void Enabled() => Refresh();

    protected override void Updated()
    {
        if (_shownChanges != _expeditionManager.Changes) Refresh();
    }

    private void Refresh()
    {
        _shownChanges = _expeditionManager.Changes;
        (ExpeditionGroupTypeEnum Group, ExpeditionSO Expedition)[] offered =
            [.. _expeditionManager.Expeditions.SelectMany(static group => group.Value.Select(expedition => (group.Key, expedition)))];
        _expeditions.Show<ExpeditionController, (ExpeditionGroupTypeEnum Group, ExpeditionSO Expedition)>(
            offered, static (card, offer) => card.SetExpeditionData(offer.Group, offer.Expedition));
    }
}
