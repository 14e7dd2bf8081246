namespace Quenvell.UI;

/// <summary>A volume that is heard while the player moves it, with its mute button. Muting keeps the volume for later.</summary>
public sealed class VolumeRow : SceneComponent
{
    [Content] private readonly Slider _slider = null!;
    [Content] private readonly ToggleButton _muteButton = null!;
    [Content] private readonly Image _icon = null!;

    private AudioVolume? _volume;

    /// <summary>The player has muted it or brought it back.</summary>
    public event Action? MuteChanged;

    public float Ratio { get; private set; } = 1;

    public bool IsMuted => _muteButton.IsOn;

    /// <summary>Shows a volume as it is kept. What is heard stays as it is.</summary>
    public void Show(AudioVolume volume, float ratio, bool isMuted)
    {
        (_volume, Ratio, _muteButton.IsOn) = (null, ratio, isMuted);
        ShowMuted();
        _volume = volume;
    }

    /// <summary>Full volume, heard at once.</summary>
    public void Reset()
    {
        (Ratio, _muteButton.IsOn) = (_slider.Max, false);
        Apply();
    }

    protected override void Created()
    {
        _slider.ValueChanged += OnSliderChanged;
        _muteButton.Toggled += _ =>
        {
            Apply();
            MuteChanged?.Invoke();
        };
    }

    private void Apply()
    {
        ShowMuted();
        _volume!.Ratio = _slider.Value;
    }

    private void ShowMuted()
    {
        _slider.Value = IsMuted ? AudioVolume.Muted : Ratio;
        _slider.Interactable = !IsMuted;
    }

    private void OnSliderChanged(float value)
    {
        _icon.Sprite = new NamedSprite(value >= 0.67 ? "sound" : value >= 0.34 ? "softSound" : value > 0.0001 ? "faintSound" : "silence");
        if (IsMuted || _volume is null) return;
        Ratio = _volume.Ratio = value;
    }
}
