namespace Quenvell.Game;

/// <summary>Shows the equipment on the pilot.</summary>
public sealed class PlayerCharacterMonoEquipmentController : SceneComponent
{
    private const double SecondsToPutOn = 0.9;

    private PlayerEquipmentManager _equipment = null!;
    private PilotPainter _painter = null!;
    private JetpackPainter _jetpack = null!;
    private Scenes _scenes = null!;
    private Waits _waits = null!;
    private Tweens _tweens = null!;
    private SignalBus _signalBus = null!;

    public void Init(
        PlayerEquipmentManager equipment, PilotPainter painter, JetpackPainter jetpack, Scenes scenes, Waits waits, Tweens tweens, SignalBus signalBus)
    {
        (_equipment, _painter, _jetpack) = (equipment, painter, jetpack);
        (_scenes, _waits, _tweens, _signalBus) = (scenes, waits, tweens, signalBus);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerEquipmentChangeSignal>(Change, Object.Lifetime);
        Dress();
        _waits.Start(PutOnAgain);
    }

    /// <summary>Waits until the pilot is visible, then shows the equipment of the last session.</summary>
    private async Task PutOnAgain()
    {
        await _waits.Until(() => _scenes.Find(nameof(SceneTypeEnum.LoadingScreen)) is null, Object.Lifetime);
        _equipment.PutOnAgain();
    }

    /// <summary>New equipment flies to the pilot.</summary>
    private void Change()
    {
        var hadJetpack = _painter.Jetpack is not null;
        Dress();
        if (hadJetpack || _painter.Jetpack is null) return;
        _tweens.Value(1, 0, SecondsToPutOn, distance => _painter.JetpackDistance = distance, Object.Lifetime).Eased(Ease.CubicInOut);
    }

    private void Dress() => _painter.Jetpack = _equipment.Wears(EquipmentTypeEnum.Jetpack) ? _jetpack : null;
}
