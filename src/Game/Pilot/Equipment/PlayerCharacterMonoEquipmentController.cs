namespace Quenvell.Game;

/// <summary>Shows the equipment on the pilot.</summary>
public sealed class PlayerCharacterMonoEquipmentController : SceneComponent
{
    [Service] private readonly PlayerEquipmentManager _equipment = null!;
    [Service] private readonly PilotPainter _painter = null!;
    [Service] private readonly JetpackPainter _jetpack = null!;
    [Service] private readonly Scenes _scenes = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerEquipmentChangeSignal>(Dress, Object.Lifetime);
        Dress();
        _waits.Start(PutOnAgain);
    }

    /// <summary>Waits until the pilot is visible, then shows the equipment of the last session.</summary>
    private async Task PutOnAgain()
    {
        await _waits.Until(() => _scenes.Find(nameof(SceneTypeEnum.LoadingScreen)) is null, Object.Lifetime);
        _equipment.PutOnAgain();
    }

    private void Dress() => _painter.Jetpack = _equipment.Wears(EquipmentTypeEnum.Jetpack) ? _jetpack : null;
}
