namespace Quenvell.Game;

/// <summary>Shows on the player's character what he wears.</summary>
public sealed class PlayerCharacterMonoEquipmentController : SceneComponent
{
    private PlayerEquipmentManager _equipment = null!;
    private PilotPainter _painter = null!;
    private JetpackPainter _jetpack = null!;
    private Scenes _scenes = null!;
    private Waits _waits = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlayerEquipmentManager equipment, PilotPainter painter, JetpackPainter jetpack, Scenes scenes, Waits waits, SignalBus signalBus)
    {
        (_equipment, _painter, _jetpack) = (equipment, painter, jetpack);
        (_scenes, _waits, _signalBus) = (scenes, waits, signalBus);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerEquipmentChangeSignal>(Dress, Object.Lifetime);
        Dress();
        _waits.Start(PutOnAgain);
    }

    /// <summary>When nothing hides him any more.</summary>
    private async Task PutOnAgain()
    {
        await _waits.Until(() => _scenes.Find(nameof(SceneTypeEnum.LoadingScreen)) is null, Object.Lifetime);
        _equipment.PutOnAgain();
    }

    private void Dress() => _painter.Jetpack = _equipment.Wears(EquipmentTypeEnum.Jetpack) ? _jetpack : null;
}
