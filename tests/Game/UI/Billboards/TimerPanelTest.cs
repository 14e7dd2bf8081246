/*
 * Drives one timer panel that is put on the billboards of the UI scene and bound to a station.
 * Timers start with a RegisterTimeSignal for the same station and kind of work, and the tests then
 * press the panel's button and compare its texts and the Skipits left. Changes need a few ticks to
 * reach the panel, so each press or signal is followed by some.
 */
namespace Quenvell.Tests;

public sealed class TimerPanelTest : IDisposable
{
    private const string Station = "station";

    private readonly ShownInterface _interface = new();
    private readonly SceneObject _panel;

    public TimerPanelTest()
    {
        _panel = Game.Make<SceneObject>("Billboards/TimerPanel.xml", Game.Scene(SceneTypeEnum.UI).Find("Billboards"));
        ((Widget)_panel).Offset = new Vector2(600, 300); // Away from the HUD.
        _panel.Get<TimerPanel>()!.Show(Station, CompletedActionTypeEnum.ResearchStationProduction);
    }

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Finishing_at_once_costs_what_the_time_left_is_worth()
    {
        // The panel is already bound to the station, but no timer runs yet, so its running part
        // must be hidden.
        Assert.False(_panel.Find("Running")!.Active);
        Game.Fire(new RegisterTimeSignal { UID = Station, Id = CompletedActionTypeEnum.ResearchStationProduction, Duration = 1800 });
        var button = _panel.Find<Button>("SpeedUpButton");
        Game.Tick(2);
        // 1800 seconds cost 6 Skipits, one for 300 seconds. The button is disabled at first, and
        // the press below must leave the timer running.
        Assert.Equal(("00:30:00", "6", false), (_panel.Find<Label>("TimeText").Text, button.Find<Label>("Need").Text, button.Interactable));
        Assert.Empty(CanvasCheck.Find((Widget)_panel));
        _interface.Press(button);
        Assert.True(_panel.Get<TimerPanel>()!.IsRunning);

        var ends = Game.Listen<UpdateTimeSignal>();
        // Tops the purse up to exactly 10 whatever it held, so that 10 - 6 = 4 remain after the
        // press.
        Game.Pay(ResourceTypeEnum.Skipits, 10 - Game.Owned(ResourceTypeEnum.Skipits));
        Game.Tick(2);
        _interface.Press(button);
        Game.Tick(2);
        Assert.Equal((1, 4), (ends.Count, Game.Owned(ResourceTypeEnum.Skipits)));
        Assert.False(_panel.Find("Running")!.Active);
    }

    [Fact]
    public void A_double_click_finishes_one_timer_and_not_the_next_one_that_follows_on_the_same_button()
    {
        Game.Pay(ResourceTypeEnum.Skipits, 10);
        var before = Game.Owned(ResourceTypeEnum.Skipits);
        Begin(CompletedActionTypeEnum.ResearchStationProduction);
        var button = _panel.Find<Button>("SpeedUpButton");
        // The handler starts another timer on the same station during the first click, so the
        // second press, six ticks later, meets a button with new work. A timer of 60 seconds costs
        // 1, so a loss of 2 would mean that both were finished.
        button.Clicked += () => Begin(CompletedActionTypeEnum.MixerProduction);
        for (var i = 0; i < 2; i++)
        {
            _interface.Press(button);
            Game.Tick(6);
        }

        Assert.Equal((true, before - 1), (_panel.Get<TimerPanel>()!.IsRunning, Game.Owned(ResourceTypeEnum.Skipits)));

        void Begin(CompletedActionTypeEnum work)
        {
            Game.Fire(new RegisterTimeSignal { UID = Station, Id = work, Duration = 60 });
            _panel.Get<TimerPanel>()!.Show(Station, work);
            Game.Tick(2);
        }
    }
}
