namespace Quenvell.Game;

public sealed class ApplySettingsChangesSignal
{
    public float SFXRatio;

    public float MusicRatio;

    public bool VibrationsState;

    public bool IsSFXMuted;

    public bool IsMusicMuted;

    public bool IsMinimapShow;
}

/// <summary>Makes the gamepad vibrate.</summary>
public sealed class VibrationSignal
{
    public VibrationForceEnum VibrationForce;
}
