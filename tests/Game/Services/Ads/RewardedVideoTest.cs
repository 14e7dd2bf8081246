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
        Click(game, button);
        Click(game, button);
        Click(game, other);
        game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = AdRequesterEnum.DailyTask });
        Assert.Equal((0f, 0), (game.Get<GameTime>().Scale, rewards));
        game.HearOut();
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
        game.Play(_settings.Seconds - 1);
        game.Do(() => game.Get<Scenes>().Root.Find("Transmission")!.Find<Button>("CloseButton").Click());
        game.Play(2);
        Assert.Equal(0, rewards);
        Click(game, button);
        game.Play(_settings.Seconds + 30);
        Assert.Equal(0, rewards);
        game.HearOut();
        Assert.Equal(1, rewards);
    }

    [Fact]
    public void Space_takes_the_present()
    {
        using var game = Begin();
        var rewards = 0;
        Click(game, Make(game, AdRequesterEnum.OfflineReward, () => rewards++));
        var present = game.Get<Scenes>().Root.Find("Transmission")!.Find<Button>("TakeButton");
        game.PlayUntil(() => present.Active);
        game.Tick(2);
        game.Type(Key.Space);
        Assert.Equal(1, rewards);
        Assert.Empty(game.Log.Warnings);
    }

    [Fact]
    public void Without_a_video_the_button_waits_for_one()
    {
        _settings.IsAvailable = false;
        using var game = Begin();
        var button = Make(game, AdRequesterEnum.OfflineReward, () => { });
        game.Tick();
        Assert.False(button.Widget.Interactable);
        _settings.IsAvailable = true;
        game.PlayUntil(() => button.Widget.Interactable);
    }

    [Fact]
    public void The_guide_tells_everything_useful_before_repeating_anything()
    {
        using var game = Begin();
        var epoch = game.Get<GameProgressManager>().CurrentGameProgressLayer;
        var topics = game.Get<GuideTopicsSO>().Topics.Count(topic => topic.CompendiumType != CompendiumTypeEnum.None && topic.IsNewsIn(epoch));
        var told = new HashSet<string>();
        for (var i = 0; i < topics; i++)
        {
            game.Do(() => game.Get<IRewardedAdService>().Show(null));
            var transmission = game.Get<Scenes>().Root.Find("Transmission")!;
            Assert.NotNull(transmission.Find<Image>("Picture").Sprite);
            Assert.NotEmpty(transmission.Find<Label>("Subject").Text);
            told.Add(transmission.Find<Label>("Message").Text);
            game.Do(transmission.Find<Button>("CloseButton").Click);
            game.Tick();
        }

        Assert.Equal(topics, told.Count);
    }

    [Theory]
    [InlineData(1, 0, "1.2k quarks")]
    [InlineData(2, 500, "1.2k quarks, 80 hydrogen and 500 XP")]
    [InlineData(4, 0, "1.2k quarks, 80 hydrogen and more")]
    [InlineData(0, 500, "500 XP")]
    public void The_guide_announces_what_the_player_gets(int resources, int experience, string told)
    {
        using var game = Begin();
        Dictionary<ResourceTypeEnum, double> all = new()
        {
            [ResourceTypeEnum.Quark] = 1200, [ResourceTypeEnum.Hydrogen] = 80, [ResourceTypeEnum.Helium] = 7, [ResourceTypeEnum.Tachyon] = 1,
        };
        var button = Make(game, AdRequesterEnum.OfflineReward, () => { });
        button.Present = () => AdPresent.Of(all.Take(resources).ToDictionary(), experience);
        Click(game, button);
        Assert.Equal(told, game.Get<Scenes>().Root.Find("Transmission")!.Find<Label>("PresentName").Text);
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
