namespace Quenvell.Game;

/// <summary>Makes the gamepad vibrate when a feature asks for it, unless the player has switched this off.</summary>
public sealed class VibrationManager(GameSettingsManager settings, IHost host, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<VibrationSignal>(OnVibrationSignal, lifetime);

    private void OnVibrationSignal(VibrationSignal signal)
    {
        var (strength, seconds) = signal.VibrationForce switch
        {
            VibrationForceEnum.SlightVibration => (0.25f, 0.03f),
            VibrationForceEnum.MediumVibration => (0.5f, 0.06f),
            VibrationForceEnum.HardVibration => (1f, 0.12f),
            _ => default,
        };
        if (settings.IsVibrating && strength > 0) host.Rumble(strength, seconds);
    }
}
