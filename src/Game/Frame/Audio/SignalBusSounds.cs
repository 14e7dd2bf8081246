namespace Quenvell.Game;

public static class SignalBusSounds
{
    /// <summary>Plays a sound that has no place in the world.</summary>
    public static void PlaySound(this SignalBus signalBus, AudioClipTypeEnum clip) => signalBus.Fire(new AudioPlayerSignal { AudioClipType = clip });
}
