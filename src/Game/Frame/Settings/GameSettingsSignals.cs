namespace Quenvell.Game;

/// <summary>The player has changed the settings.</summary>
public sealed class ApplySettingsChangesSignal
{
    public float SFXRatio;

    public float MusicRatio;

    public bool VibrationsState;

    public bool IsSFXMuted;

    public bool IsMusicMuted;

    public bool IsMinimapShow;
}

/// <summary>Shakes the controller.</summary>
public sealed class VibrationSignal
{
    public VibrationForceEnum VibrationForce;
}
