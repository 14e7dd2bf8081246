namespace Quenvell.UI;

/// <summary>A volume slider with a mute button. The volume changes while the slider moves, and is remembered while muted.</summary>
public sealed class VolumeRow : SceneComponent
{
    [Content] private readonly Slider _slider = null!;
    [Content] private readonly ToggleButton _muteButton = null!;
    [Content] private readonly Image _icon = null!;

    private AudioVolume? _volume;

    public event Action? MuteChanged;

    public float Ratio { get; private set; } = 1;

    public bool IsMuted => _muteButton.IsOn;

    /// <summary>Shows a saved volume without changing the current one.</summary>
    public void Show(AudioVolume volume, float ratio, bool isMuted)
    {
        _volume = null;
        Ratio = ratio;
        _muteButton.IsOn = isMuted;
        ShowMuted();
        _volume = volume;
    }

    /// <summary>Sets the full volume and removes the mute.</summary>
    public void Reset()
    {
        Ratio = _slider.Max;
        _muteButton.IsOn = false;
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
        _icon.Sprite = new NamedSprite(value switch
        {
            >= 0.67f => "sound",
            >= 0.34f => "softSound",
            > 0.0001f => "faintSound",
            _ => "silence",
        });
        if (IsMuted || _volume is null) return;
        Ratio = _volume.Ratio = value;
    }
}
