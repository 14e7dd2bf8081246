/*
 * Follows the event that pays for watched videos from its start to its end at midnight and its
 * return. Begin must run first in a test: it moves the clock to a known time and fires the signals
 * that open the event. After that, videos are watched either through the window or with Watch,
 * which skips the window, and the tests move the clock past the end to see what closes.
 */
namespace Quenvell.Tests;

public sealed class WatchAdsEventTest : IDisposable
{
    private const WindowTypeEnum Window = WindowTypeEnum.WatchAdsEventWindow;

    private readonly ShownInterface _interface = new(BegunStory.Nothing);

    private PlayedGame Game => _interface.Game;

    private WatchAdsEventManager Event => Game.Get<WatchAdsEventManager>();

    private SceneObject HudButton => Game.Scene(SceneTypeEnum.UI).Find("WatchAdsEventButton")!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Lasts_until_midnight_and_comes_again_two_days_later()
    {
        Assert.False(HudButton.Active);
        Begin();
        // From 18:30 to midnight is 5.5 hours, or 19,800 seconds. The next start is two days after
        // that: 19,800 + 172,800 = 192,600. Ten seconds are left for the ticks in between.
        Assert.InRange(SecondsLeft(CompletedActionTypeEnum.WatchAdsEventEnd), 19_790, 19_800);
        Assert.InRange(SecondsLeft(CompletedActionTypeEnum.WatchAdsEventNextStart), 192_590, 192_600);
        Assert.True(HudButton.Active);

        Assert.True(Watch());
        _interface.Restart();
        Game.Tick(2);
        Assert.Equal((true, 1), (HudButton.Active, Event.WatchedAdsByPlayer));

        // Just past the 5.5 hours that remain, so the button goes and a video no longer counts.
        Game.LetPass(TimeSpan.FromHours(5.6));
        Assert.False(HudButton.Active);
        Assert.False(Watch());

        Game.Restart(TimeSpan.FromDays(21));
        Game.Tick(3);
        // After three weeks another event is running with a fresh count. Its end is at most one
        // day away, so the old timers weren't simply continued.
        Assert.Equal((true, 0), (Event.IsEventOpen, Event.WatchedAdsByPlayer));
        Assert.InRange(SecondsLeft(CompletedActionTypeEnum.WatchAdsEventEnd), 1, 86_400);
    }

    [Fact]
    public void Five_videos_are_paid_each_better_than_the_last_and_no_sixth()
    {
        Begin();
        Assert.Contains(Game.Get<LocalNotifications>().Scheduled, static notification => notification.Id == PushNotificationIdEnum.WatchAdsEvent);
        _interface.Open(Window);
        for (var video = 0; video < 5; video++)
        {
            // The window must survive each of the first four videos and close only after the
            // fifth.
            Assert.True(_interface.IsOpen(Window));
            _interface.Press(_interface.Find<Button>(Window, "WatchButton"));
            Game.HearOut();
            Game.Play(3);
        }

        // The sum over five rising rewards; the first of them is 1, as the next test shows.
        Assert.Equal(12, Game.Owned(ResourceTypeEnum.Tachyon));
        // Watch is evaluated last, after the window and the button have been read, so its attempt
        // can't influence them.
        Assert.Equal((false, false, false), (_interface.IsOpen(Window), HudButton.Active, Watch()));
    }

    [Fact]
    public void The_window_closes_with_the_event_but_a_video_that_was_begun_in_time_is_paid()
    {
        Begin();
        _interface.Open(Window);
        _interface.Press(_interface.Find<Button>(Window, "WatchButton"));
        Game.LetPass(TimeSpan.FromHours(5.6));
        Assert.False(_interface.IsOpen(Window));
        // The reward is paid although the event ended during the video, but the count is already
        // back at 0.
        Assert.Equal((1, 0), (Game.Owned(ResourceTypeEnum.Tachyon), Event.WatchedAdsByPlayer));
    }

    private bool Watch()
    {
        Game.Fire(new DisplayAdSignal { AdTypeToDisplay = AdTypeEnum.RewardedVideo, AdRequester = AdRequesterEnum.WatchAdsEvent });
        // Books the video directly instead of waiting for it to play. The result says whether it
        // counted: true during the event, false when it is over or all five are used up.
        return Event.AddSave();
    }

    [Fact]
    public void Its_button_stays_where_it_is_when_the_first_capsule_comes()
    {
        Begin();
        Game.Tick();
        // Taken after a tick, when the button has been laid out, and compared with the box after
        // the capsule button has appeared.
        var place = ((Widget)HudButton).ScreenBox;
        Game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        Game.Tick(2);
        Assert.Equal((true, place), (Game.Scene(SceneTypeEnum.UI).Find("CapsuleButton")!.Active, ((Widget)HudButton).ScreenBox));
    }

    /// <summary>Starts the event at half past six in the evening.</summary>
    private void Begin()
    {
        // 42.5 hours are one day and 18.5 hours, so this always lands on 18:30 of the next day. At
        // 10:00 it lets 32.5 hours pass. Counting from 18.5 alone would give a negative time in
        // the evening.
        Game.LetPass(TimeSpan.FromHours(42.5) - Game.Host.Clock.GetLocalNow().TimeOfDay);
        Game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = QuestTypeEnum.quest_automate_introduction });
        Game.Fire(new MissionClaimSignal { MissionIDType = MissionIDTypeEnum.Quest003Mission04 });
    }

    private int SecondsLeft(CompletedActionTypeEnum timer) =>
        (int)Math.Round(Game.Get<TimeManager>().RequestTimestampEnd(WatchAdsEventManager.Timer, timer) - Game.Get<TimeManager>().GetDateTimeNowInSeconds);
}
