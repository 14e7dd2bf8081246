namespace Quenvell.UI;

/// <summary>The settings window. Volumes change at once. All settings are saved when the window closes, and some of them before.</summary>
public sealed class SettingsWindowController : SceneComponent
{
    [Content] private readonly VolumeRow _sfxVolume = null!;
    [Content] private readonly VolumeRow _musicVolume = null!;
    [Content] private readonly ToggleButton _vibrationButton = null!;
    [Content] private readonly ToggleButton _minimapButton = null!;
    [Content] private readonly ToggleButton _fullScreenButton = null!;
    [Content] private readonly Button _defaultButton = null!;
    [Content] private readonly Button _sendSaveDataButton = null!;
    [Content] private readonly Button _chatAIButton = null!;
    [Content] private readonly Button _openAchievementsButton = null!;
    [Content] private readonly Button _quitButton = null!;
    [Content] private readonly Label _buildVersionText = null!;

    [Service] private readonly GameSettingsManager _settings = null!;
    [Service] private readonly AudioMixer _mixer = null!;
    [Service] private readonly InternetCheckerService _internet = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly IHost _host = null!;

    protected override void Created()
    {
        _sfxVolume.MuteChanged += Apply;
        _musicVolume.MuteChanged += Apply;
        _minimapButton.Toggled += _ => Apply();
        _fullScreenButton.Toggled += isOn => _host.FullScreen = isOn;
        _defaultButton.Clicked += SetDefaults;
        _sendSaveDataButton.Clicked += _signalBus.Fire<SaveDataFirestoreSenderSignal>;
        _openAchievementsButton.Clicked += _signalBus.Fire<ShowAchievementsSignal>;
        _chatAIButton.Clicked += () => _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ChatAIWindow));
        _quitButton.Clicked += _host.Close;
        _buildVersionText.Text = "Game version: " + ApplicationUtils.Version;
    }

    protected override void Enabled()
    {
        _sfxVolume.Show(_mixer.SFXVolume, _settings.SFXVolume, _settings.IsSFXMuted);
        _musicVolume.Show(_mixer.AmbientVolume, _settings.MusicVolume, _settings.IsMusicMuted);
        (_vibrationButton.IsOn, _minimapButton.IsOn) = (_settings.IsVibrating, _settings.IsMinimapShow);
    }

    protected override void Updated()
    {
        _sendSaveDataButton.Interactable = _chatAIButton.Interactable = _internet.IsInternetConnection;
        if (_fullScreenButton.IsOn != _host.FullScreen) _fullScreenButton.IsOn = _host.FullScreen;
    }

    protected override void Disabled() => Apply();

    private void SetDefaults()
    {
        _sfxVolume.Reset();
        _musicVolume.Reset();
        _vibrationButton.IsOn = _minimapButton.IsOn = true;
        Apply();
    }

    private void Apply() => _signalBus.Fire(new ApplySettingsChangesSignal
    {
        SFXRatio = _sfxVolume.Ratio,
        MusicRatio = _musicVolume.Ratio,
        VibrationsState = _vibrationButton.IsOn,
        IsSFXMuted = _sfxVolume.IsMuted,
        IsMusicMuted = _musicVolume.IsMuted,
        IsMinimapShow = _minimapButton.IsOn,
    });
}
