namespace Quenvell.Tests;

public sealed class GainTextsTest
{
    [Fact]
    public void Only_what_was_really_gained_rises_over_its_balance_or_over_the_button_of_all_resources()
    {
        using var shown = new ShownInterface();
        shown.Game.Pay(ResourceTypeEnum.Quark, 100);
        shown.Game.Play(3);
        shown.Game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 600 });
        shown.Game.Fire(ResourcesSignal.Add(new()
        {
            [ResourceTypeEnum.Quark] = -50, [ResourceTypeEnum.Nucleon] = 5,
            [ResourceTypeEnum.Helium] = 1, [ResourceTypeEnum.Carbon] = 1, [ResourceTypeEnum.Oxygen] = 1,
        }));
        shown.Game.Play(0.8);

        var texts = shown.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object;
        Assert.Equal(["+12", "+20"], texts.Children.Where(static text => text.Active).Select(static text => text.Find<Label>("Text").Text).Order());

        // The texts disappear when another picture hides the HUD.
        shown.Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Hud);
        shown.Game.Tick(2);
        Assert.All(texts.Children.Cast<Widget>(), static text => Assert.Equal(0, text.Alpha));
    }

    [Fact]
    public void Small_loads_that_come_home_with_a_booster_rise_as_one_sum()
    {
        using var player = new PlayerInWorld();
        player.Game.Load(SceneTypeEnum.UI);
        player.Game.Play(3);
        player.Game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 600 });
        var texts = player.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object;
        for (var load = 1; load <= 3; load++)
        {
            Assert.DoesNotContain(texts.Children, static text => text.Active);
            player.Game.Fire(new PlayerStorageUnloadSignal { Resources = { [ResourceTypeEnum.Quark] = 2 } });
            player.Game.Play(0.5);
        }

        Assert.Equal("+24", Assert.Single(texts.Children, static text => text.Active).Find<Label>("Text").Text);
    }

    [Fact]
    public void The_button_of_all_resources_tells_how_much_the_player_has_of_a_reward_that_went_there()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        game.Pay(ResourceTypeEnum.Quark, 20);
        game.Pay(ResourceTypeEnum.Hydrogen, 250);
        game.Pay(ResourceTypeEnum.Helium, 50);
        var inventory = game.Scene(SceneTypeEnum.UI).Find("ResourcesButton")!;
        game.Fire(new UIFXPlayRewardSignal
        {
            Resources = [ResourceTypeEnum.Quark, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium], EmitterRect = (Widget)inventory,
        });
        foreach (var total in (string[])["250", "50"])
        {
            game.Play(2);
            Assert.Equal((true, total), (inventory.Find("Total")!.Active, inventory.Find<Label>("TotalText").Text));
            game.Play(2);
        }

        game.Play(0.5);
        Assert.False(inventory.Find("Total")!.Active);
    }

    /// <summary>On a narrow screen, the balances take several rows.</summary>
    [Fact]
    public void Rising_gains_cover_no_balance()
    {
        using var shown = new ShownInterface();
        shown.Game.Host.Stage.Screen = new Vector2(1024, 768);
        foreach (var resource in Enum.GetValues<ResourceTypeEnum>()) shown.Game.Pay(resource, 100);
        shown.Game.Play(5);
        shown.Game.Pay(ResourceTypeEnum.Quark, 100);
        shown.Game.Play(0.8);

        var ui = shown.Game.Scene(SceneTypeEnum.UI);
        var gain = ui.GetInChildren<FloatingTextLayer>()!.Object.Children.Cast<Widget>().Single(static text => text.Active);
        Assert.DoesNotContain(ui.Find("Wallet")!.Children.Cast<Widget>(), balance => balance.Active && balance.ScreenBox.Meets(gain.ScreenBox));
    }
}
