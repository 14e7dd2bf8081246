namespace Quenvell.UI;

/// <summary>Shows the remaining time of a temporary jetpack.</summary>
public sealed class WornEquipment : SceneComponent
{
    [Content] private readonly TimerText _timeLeft = null!;

    [Service] private readonly PlayerEquipmentManager _equipment = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _timeLeft.Show(PlayerEquipmentManager.TimerOf(EquipmentTypeEnum.Jetpack), CompletedActionTypeEnum.EquipmentItem);
        _signalBus.Subscribe<PlayerEquipmentChangeSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh() => Object.Active = _equipment.Wears(EquipmentTypeEnum.Jetpack)
        && _equipment.AvailableItems.Any(static item => item is { EquipmentType: EquipmentTypeEnum.Jetpack, IsExpiryDate: true });
}
