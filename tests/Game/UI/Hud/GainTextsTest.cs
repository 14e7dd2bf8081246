/*
 * Fires signals that change resources, experience or health and reads the texts that rise from the
 * FloatingTextLayer of the UI scene. The layer also holds inactive children, so the tests look at
 * active ones. They play a few seconds before the gain that counts, so that texts from the start
 * or from an earlier payment are gone by then.
 */
namespace Quenvell.Tests;

public sealed class GainTextsTest
{
    [Fact]
    public void The_sum_of_what_was_really_gained_rises_over_the_button_of_all_resources()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 600 });
        // Gives the player the quarks that the signal below takes away again.
        shown.Game.Pay(ResourceTypeEnum.Quark, 100);
        shown.Game.Play(3);
        shown.Game.Fire(ResourcesSignal.Add(new()
        {
            [ResourceTypeEnum.Quark] = -50, [ResourceTypeEnum.Nucleon] = 5, [ResourceTypeEnum.Helium] = 1,
        }));
        shown.Game.Play(0.5);

        var text = Assert.Single(shown.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object.Children.Cast<Widget>(), static text => text.Active);
        // The loss of 50 quarks is left out of the sum. The gains are 5 + 1 = 6, and the running
        // booster makes them 24.
        Assert.Equal(("+24", true), (text.Find<Label>("Text").Text, text.Alpha > 0.5f));

        // The text disappears when another picture hides the HUD.
        shown.Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Hud);
        shown.Game.Tick(2);
        Assert.Equal(0, text.Alpha);
    }

    [Fact]
    public void A_booster_does_not_multiply_what_is_paid_exactly()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 600 });
        shown.Game.Play(3);
        // Under the same booster an ordinary gain of 8 would show +32.
        shown.Game.Fire(ResourcesSignal.AddExactly(new() { [ResourceTypeEnum.Quark] = 8 }));
        shown.Game.Play(0.5);

        var texts = shown.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object.Children.Where(static text => text.Active);
        Assert.Equal("+8", Assert.Single(texts).Find<Label>("Text").Text);
    }

    [Fact]
    public void Gains_that_follow_each_other_quickly_share_a_text()
    {
        using var shown = new ShownInterface();
        shown.Game.Play(3);
        foreach (var gain in new[] { 5, 20, 9 })
        {
            shown.Game.Fire(ResourcesSignal.Add(new() { [ResourceTypeEnum.Quark] = gain }));
            shown.Game.Tick(6);
        }

        shown.Game.Play(0.4);
        var texts = shown.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object.Children.Where(static text => text.Active);
        // The first gain of 5 gets its text at once, while the 20 and the 9 that follow within a
        // few ticks are gathered into 29. Order makes the check independent of the order of the
        // children and puts +29 before +5, since it compares text and not numbers.
        Assert.Equal(["+29", "+5"], texts.Select(static text => text.Find<Label>("Text").Text).Order());
    }

    [Fact]
    public void Experience_and_changes_of_health_rise_over_their_bars()
    {
        using var shown = new ShownInterface();
        shown.Game.Play(2);
        shown.Game.Fire(new ExperienceSignal { Experience = 7 });
        shown.Game.Fire(new ChangePlayerHealthSignal { HealthValue = -3 });
        shown.Game.Play(0.3);

        var texts = shown.Game.Scene(SceneTypeEnum.UI).GetInChildren<FloatingTextLayer>()!.Object.Children.Where(static text => text.Active);
        Assert.Equal(["+7", "-3"], texts.Select(static text => text.Find<Label>("Text").Text).Order());
        var quest = shown.Game.Scene(SceneTypeEnum.UI).Find<Widget>("QuestButton").ScreenBox;
        // Both texts rise near the bars and must not cover the button for quests.
        Assert.DoesNotContain(texts, text => ((Widget)text).ScreenBox.Meets(quest));
    }
}
