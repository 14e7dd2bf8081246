/*
 * Drives ad buttons through the transmission that plays as their video and checks when the reward
 * callback runs. Begin binds the settings of the test, Make builds a button with its callback, and
 * Click presses it and lets two ticks pass. xUnit creates a new instance for each test, so a
 * change to the settings stays within one test.
 */
namespace Quenvell.Tests;

public sealed class RewardedVideoTest
{
    private readonly TransmissionService.Settings _settings = new();

    [Fact]
    public void Only_the_button_whose_video_was_watched_pays_and_only_once()
    {
        using var game = Begin();
        var (rewards, tasks) = (0, 0);
        var button = Make(game, AdRequesterEnum.OfflineReward, () => rewards++);
        var other = Make(game, AdRequesterEnum.DailyTask, () => tasks++);
        var closed = game.Listen<AdClosedSignal>();
        // The repeated click, the click on the other button and the signal fired directly all come
        // while the first video runs. None of them may add a reward or a second AdClosedSignal.
        Click(game, button);
        Click(game, button);
        Click(game, other);
        game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = AdRequesterEnum.DailyTask });
        Assert.Equal((0f, 0), (game.Get<GameTime>().Scale, rewards));
        game.HearOut();
        // Ten more seconds leave time for a second video, had one been queued, to show up in the
        // counts.
        game.Play(10);
        Assert.Equal((1, 0, 1, 1f), (rewards, tasks, closed.Count, game.Get<GameTime>().Scale));
        Assert.True(button.Widget.Interactable);
    }

    [Fact]
    public void Stopping_a_video_earns_nothing_and_allows_another_try()
    {
        using var game = Begin();
        var rewards = 0;
        var button = Make(game, AdRequesterEnum.OfflineReward, () => rewards++);
        Click(game, button);
        // Stops one second short of the full length, so the countdown must read 1.
        game.Play(_settings.Seconds - 1);
        var transmission = game.Get<Scenes>().Root.Find("Transmission")!;
        Assert.Equal("1", transmission.Find<Label>("TimeText").Text);
        game.Do(transmission.Find<Button>("StopButton").Click);
        game.Play(2);
        Assert.Equal(0, rewards);
        Click(game, button);
        game.HearOut();
        Assert.Equal(1, rewards);
    }

    [Fact]
    public void Without_a_video_the_button_waits_for_one()
    {
        _settings.IsAvailable = false;
        using var game = Begin();
        var button = Make(game, AdRequesterEnum.OfflineReward, () => { });
        game.Tick();
        Assert.False(button.Widget.Interactable);
        // Changes the instance that the running game was given, so the button has to notice it
        // without a restart.
        _settings.IsAvailable = true;
        game.PlayUntil(() => button.Widget.Interactable);
    }

    private PlayedGame Begin()
    {
        var game = new PlayedGame(new TestBindings(bind => bind.Given(_settings)));
        game.Tick(2);
        return game;
    }

    private static AdButton Make(PlayedGame game, AdRequesterEnum requester, Action reward)
    {
        var button = game.Make<AdButton>("Interface/AdButton.xml");
        button.Requester = requester;
        button.Rewarded += reward;
        game.Tick();
        return button;
    }

    private static void Click(PlayedGame game, AdButton button)
    {
        game.Do(button.Widget.Click);
        game.Tick(2);
    }
}
