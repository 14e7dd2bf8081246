namespace Quenvell.Tests;

public sealed class HudTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private Canvas Hud => Game.Scene(SceneTypeEnum.UI).Find<Canvas>("Hud");

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1600, 900)]
    [InlineData(2560, 1440)]
    [InlineData(1280, 1024)]
    public void Can_be_read_and_used_on_every_screen(int width, int height)
    {
        Game.Host.Stage.Screen = new Vector2(width, height);
        foreach (var resource in Enum.GetValues<ResourceTypeEnum>()) Game.Pay(resource, 88_888_888);
        Game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        Game.Play(1.5);

        Assert.Empty(CanvasCheck.Find(Hud));
    }

    [Fact]
    public void A_window_button_lights_up_while_its_window_is_open_and_closes_all_others()
    {
        var (upgrades, settings) = (Button("UpgradesButton"), Button("SettingsButton"));
        var closed = upgrades.Fill;

        Press(upgrades);
        Assert.Equal((true, false), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), upgrades.Fill == closed));
        Press(settings);
        Assert.Equal((false, true), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), _interface.IsOpen(WindowTypeEnum.GameSettingsWindow)));
        Assert.Equal((true, false), (upgrades.Fill == closed, settings.Fill == closed));
        Press(settings);
        Assert.Equal((false, true), (_interface.IsOpen(WindowTypeEnum.GameSettingsWindow), settings.Fill == closed));

        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Assert.NotEqual(closed, upgrades.Fill);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.UpgradesWindow, "CloseButton"));
        Assert.Equal(closed, upgrades.Fill);

        Press(upgrades);
        Game.Fire(new HideRightMenuSignal { HideRightMenu = true });
        Game.Fire(new CloseAllWindowsSignal());
        Game.Fire(new HideRightMenuSignal { HideRightMenu = false });
        Game.Play(0.4);
        Assert.Equal(closed, upgrades.Fill);
    }

    [Fact]
    public void Buttons_keep_their_own_state_while_the_hud_is_locked()
    {
        var (upgrades, settings) = (Button("UpgradesButton"), Button("SettingsButton"));
        upgrades.Interactable = settings.Interactable = false;
        Game.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        Game.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        upgrades.Interactable = true;
        Press(upgrades);
        Assert.False(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));

        Game.Fire(new InGameUIInteractableSignal { IsEnabled = true });
        Assert.Equal((true, false), (upgrades.IsInteractable, settings.IsInteractable));
    }

    [Fact]
    public void A_side_menu_that_is_hidden_again_before_it_is_back_stays_hidden()
    {
        var menu = Hud.Find("Right")!;
        Game.Fire(new HideRightMenuSignal { HideRightMenu = true });
        Game.Fire(new HideRightMenuSignal { HideRightMenu = false });
        Game.Play(0.2);
        Game.Fire(new HideRightMenuSignal { HideRightMenu = true });
        Game.Play(1);
        Assert.False(menu.Active);

        Game.Fire(new HideRightMenuSignal { HideRightMenu = false });
        Game.Play(0.4);
        Assert.True(menu.Active);
    }

    [Fact]
    public void A_side_menu_that_was_on_its_way_back_returns_with_the_hud()
    {
        Game.Fire(new HideRightMenuSignal { HideRightMenu = true });
        Game.Fire(new HideRightMenuSignal { HideRightMenu = false });
        Game.Fire(new ToggleInGameUISignal { IsEnabled = false });
        Game.Play(1);
        Game.Fire(new ToggleInGameUISignal { IsEnabled = true });

        Assert.True(Hud.Find("Right")!.ActiveInTree);
    }

    [Fact]
    public void Bars_are_up_to_date_after_they_were_hidden()
    {
        Game.Fire(new HideLeftMenuSignal { HideLeftMenu = true });
        Game.Fire(new ExperienceSignal { Experience = 1_000 });
        Game.Fire(new HideLeftMenuSignal { HideLeftMenu = false });
        Game.Play(0.4);

        var level = Game.Get<ExperienceManager>().CurrentPlayerLevel;
        Assert.Equal(level.ToString(), Hud.Find<Label>("LevelText").Text);
        Assert.NotEqual(0, level);
    }

    [Fact]
    public void A_balance_counts_to_what_the_wallet_holds_however_often_that_changes()
    {
        var text = Hud.Find("Quarks")!.Find<Label>("ResourceText");
        Game.Pay(ResourceTypeEnum.Quark, 100);
        Game.Play(0.5);
        Assert.NotEqual("100", text.Text);
        Game.Pay(ResourceTypeEnum.Quark, -30);
        Game.Pay(ResourceTypeEnum.Quark, 7);
        Game.Pay(ResourceTypeEnum.Nucleon, 5);
        Game.Play(1.1);

        Assert.Equal("77", text.Text);
    }

    [Fact]
    public void A_balance_that_never_rests_is_still_seen_to_grow()
    {
        for (var i = 0; i < 10; i++)
        {
            Game.Pay(ResourceTypeEnum.Quark, 10);
            Game.Play(0.2);
        }

        Assert.InRange(int.Parse(Hud.Find("Quarks")!.Find<Label>("ResourceText").Text), 60, 100);
    }

    private Button Button(string name) => Hud.Find<Button>(name);

    private void Press(Button button)
    {
        _interface.Press(button);
        Game.Tick(20);
    }
}
