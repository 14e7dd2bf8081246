/*
 * Waits until the storage keeps some room free and the player can go, lets two seconds pass, and
 * then fires one RefusalSignal that explains the striped part.
 */
namespace Quenvell.UI;

/// <summary>Tells what the striped part of the storage bar is for, once after each start.</summary>
public sealed class KeptRoomNote : SceneComponent
{
    private const double SecondsToLook = 2;

    private PlayerStorageManager _storage = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    public void Init(PlayerStorageManager storage, PlayerFreedom freedom, SignalBus signalBus, Waits waits) =>
        (_storage, _freedom, _signalBus, _waits) = (storage, freedom, signalBus, waits);

    protected override void Created() => _waits.Start(Tell);

    private async Task Tell()
    {
        // The condition can lapse during the pause, so it is checked again afterwards, and a
        // failed check restarts the whole wait.
        do
        {
            await _waits.Until(CanTell, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!CanTell());
        _signalBus.Fire(new RefusalSignal($"The striped part stays free for {ResourceTexts.NameOf(_storage.KeptFor, 2)}", (Widget)Object));
    }

    private bool CanTell() => _storage.KeptRatio > 0 && _freedom.CanGo;
}
