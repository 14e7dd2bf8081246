/*
 * Operates the settings window through its widgets and compares what the widgets,
 * GameSettingsManager and AudioMixer then hold. The music slider is heard at once, while the
 * manager takes changed values only when the window closes. Row finds the widgets of one volume,
 * and Heard reads both ratios from the mixer.
 */
using static Quenvell.UI.WindowTypeEnum;

namespace Quenvell.Tests;

public sealed class GameSettingsWindowTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private (float SFX, float Music) Heard => (Game.Get<AudioMixer>().SFXVolume.Ratio, Game.Get<AudioMixer>().AmbientVolume.Ratio);

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void A_muted_volume_comes_back_after_a_restart()
    {
        _interface.Open(GameSettingsWindow);
        Row("MusicVolume").Slider.Value = 0.4f;
        Assert.Equal((1, 0.4f), Heard);
        _interface.Press(Row("MusicVolume").Mute);
        Assert.Equal((1, AudioVolume.Muted), Heard);

        _interface.Restart();
        Game.Fire(new MainSceneLoadedSignal());
        // The window is still closed, so the saved volume has to reach the mixer without it.
        Assert.Equal((1, AudioVolume.Muted), Heard);
        _interface.Open(GameSettingsWindow);
        Assert.Equal((AudioVolume.Muted, false), (Row("MusicVolume").Slider.Value, Row("MusicVolume").Slider.Interactable));
        Assert.Equal((1, AudioVolume.Muted), Heard);

        _interface.Press(Row("MusicVolume").Mute);
        // The volume from before the mute, 0.4 and not 1, has outlived the restart.
        Assert.Equal((1, 0.4f), Heard);
    }

    [Fact]
    public void Changed_settings_take_effect_when_the_window_closes()
    {
        var settings = Game.Get<GameSettingsManager>();
        _interface.Open(GameSettingsWindow);
        Row("SfxVolume").Slider.Value = 0.3f;
        // Vibration is on at first, so one press turns it off.
        _interface.Press((Widget)_interface.Find<SceneObject>(GameSettingsWindow, "Vibration").Find("Switch")!);
        Assert.Equal((1, true), (settings.SFXVolume, settings.IsVibrating));
        _interface.Type(Key.Escape);
        Assert.Equal((0.3f, false), (settings.SFXVolume, settings.IsVibrating));

        _interface.Open(GameSettingsWindow);
        _interface.Press(_interface.Find<Button>(GameSettingsWindow, "DefaultButton"));
        // The defaults are in the manager right after the press, without Escape.
        Assert.Equal((1, true), (settings.SFXVolume, settings.IsVibrating));
        Assert.Equal((1, 1), Heard);
    }

    [Fact]
    public void The_switch_fills_the_screen_and_follows_other_changes_of_that()
    {
        _interface.Open(GameSettingsWindow);
        var button = (Button)_interface.Find<SceneObject>(GameSettingsWindow, "FullScreen").Find("Switch")!;
        _interface.Press(button);
        Assert.True(Game.Host.FullScreen);
        // This change comes from outside the window, and the button has one tick to follow it.
        Game.Host.FullScreen = false;
        Game.Tick();
        Assert.False(button.Get<ToggleButton>()!.IsOn);
    }

    /// <summary>
    /// Looks the row up on each call, since widgets kept from before a restart would belong to the
    /// ended interface.
    /// </summary>
    private (Slider Slider, Button Mute) Row(string name)
    {
        var row = _interface.Find<SceneObject>(GameSettingsWindow, name);
        return (row.Find<Slider>("Slider"), row.Find<Button>("MuteButton"));
    }
}
