namespace Quenvell.Game;

/// <summary>Shows on the player's character what he wears.</summary>
public sealed class PlayerCharacterMonoEquipmentController : SceneComponent
{
    private PlayerEquipmentManager _equipment = null!;
    private PilotPainter _painter = null!;
    private JetpackPainter _jetpack = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlayerEquipmentManager equipment, PilotPainter painter, JetpackPainter jetpack, SignalBus signalBus) =>
        (_equipment, _painter, _jetpack, _signalBus) = (equipment, painter, jetpack, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerEquipmentChangeSignal>(Dress, Object.Lifetime);
        Dress();
    }

    private void Dress() => _painter.Jetpack = _equipment.Wears(EquipmentTypeEnum.Jetpack) ? _jetpack : null;
}
