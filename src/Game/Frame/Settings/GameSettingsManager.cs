namespace Quenvell.Game;

/// <summary>Saves the player's settings, and applies the volumes when the game starts.</summary>
public sealed class GameSettingsManager(SaveManager saveManager, AudioMixer mixer, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Audio, SaveKeysEnum.GameSettings), IInitializable
{
    [SaveField] private float _sfxValue = 1;
    [SaveField] private float _musicValue = 1;
    [SaveField] private bool _isVibrating = true;
    [SaveField] private bool _isSFXMuted;
    [SaveField] private bool _isMusicMuted;
    [SaveField] private bool _isMinimapShow = true;

    /// <summary>The volume from 0 to 1, which is kept while the sounds are muted.</summary>
    public float SFXVolume => _sfxValue;

    /// <summary>The volume from 0 to 1, which is kept while the music is muted.</summary>
    public float MusicVolume => _musicValue;

    public bool IsVibrating => _isVibrating;

    public bool IsSFXMuted => _isSFXMuted;

    public bool IsMusicMuted => _isMusicMuted;

    public bool IsMinimapShow => _isMinimapShow;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<ApplySettingsChangesSignal>(ChangeSettings, lifetime);
        signalBus.Subscribe<MainSceneLoadedSignal>(SetVolumes, lifetime);
    }

    private void SetVolumes()
    {
        mixer.AmbientVolume.Ratio = _isMusicMuted ? AudioVolume.Muted : _musicValue;
        mixer.SFXVolume.Ratio = _isSFXMuted ? AudioVolume.Muted : _sfxValue;
    }

    private void ChangeSettings(ApplySettingsChangesSignal signal)
    {
        _sfxValue = signal.SFXRatio;
        _isSFXMuted = signal.IsSFXMuted;
        _musicValue = signal.MusicRatio;
        _isMusicMuted = signal.IsMusicMuted;
        _isVibrating = signal.VibrationsState;
        _isMinimapShow = signal.IsMinimapShow;
        SaveFields(forceImmediateWrite: false);
    }
}
