/*
 * Fills the label when it is enabled and again at each UpdateHealthPlayerViewsSignal. All numbers
 * come from PlayerHealthManager, so nothing is cached here.
 */
namespace Quenvell.UI;

/// <summary>The label of the med pod. Shows the health of the player and the price of a full healing.</summary>
public sealed class HealthStructureDiegeticController : SceneComponent
{
    [Content] private readonly Widget _fullHealth = null!;
    [Content] private readonly Widget _notFullHealth = null!;
    [Content] private readonly Label _currentPlayerHealth = null!;
    [Content] private readonly Label _resourcesRequired = null!;
    [Content] private readonly ResourceIcon _icon = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly HealingStructureCollectModel _model = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _icon.Resource = _model.ResourceType;
        _signalBus.Subscribe<UpdateHealthPlayerViewsSignal>(Refresh, WhileEnabled);
        // The subscription lasts only while the label is enabled, so this call catches up on
        // changes made in the meantime.
        Refresh();
    }

    private void Refresh()
    {
        _fullHealth.Active = _health.IsFullHealth;
        _notFullHealth.Active = !_health.IsFullHealth;
        _currentPlayerHealth.Text = $"HEALTH:\n {_health.CurrentPlayerHealth} / {_health.MaxPlayerHealth}";
        // With int.MaxValue as the budget, the wallet doesn't limit the healing, so the price
        // stays the same however little the player owns.
        _resourcesRequired.Text = $"{_health.CalculateHealing(int.MaxValue).Cost}";
    }
}
