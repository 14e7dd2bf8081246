/*
 * Checks an expedition from its start to its reward, including a closed game, a lost timer, a
 * recall and a video. Begin and the claim signals reach the manager directly, while Press works
 * through the cards of the window. An expedition started by Begin lasts half an hour unless told
 * otherwise, so the tests let 31 minutes pass to bring it home. Rewards are measured in electrons.
 */
namespace Quenvell.Tests;

public sealed class ExpeditionTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private ExpeditionManager Expeditions => Game.Get<ExpeditionManager>();

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void An_expedition_travels_while_the_game_is_closed_and_locks_the_others()
    {
        // The same button of a card starts an expedition, calls it back and collects its reward,
        // depending on the state.
        Press(1, "Button");
        // Only the card under way keeps its button, and the others are locked until it is
        // finished.
        Assert.Equal([false, true, false], Cards().Select(card => card.Find<Button>("Button").Active));
        _interface.Restart();
        Game.Restart(TimeSpan.FromMinutes(31));
        Game.Load(SceneTypeEnum.UI);
        Game.Play(1);
        Press(1, "Button");
        Assert.Equal(100, Game.Owned(ResourceTypeEnum.Electron));
        Assert.False(Expeditions.IsAnyExpeditionOngoing);
    }

    [Fact]
    public void An_expedition_pays_once_and_only_after_its_return()
    {
        Game.Play(1);
        Begin();
        var id = Expeditions.StartedExpeditions[0].ExpeditionID;
        Claim();
        // The early claim must pay nothing and must not count for the daily task either.
        Assert.Equal((0, 0), (Game.Owned(ResourceTypeEnum.Electron), Counted()));
        Game.LetPass(TimeSpan.FromMinutes(31));
        Claim();
        Claim();
        // Comes after a paid claim, so its factor of 2 must not add anything: 100 electrons and
        // one counted expedition remain.
        Game.Fire(new ClaimExpeditionRewardsAdsSignal { ExpeditionID = id, MultiplyValue = 2 });
        Assert.Equal((100, 1), (Game.Owned(ResourceTypeEnum.Electron), Counted()));

        void Claim() => Game.Fire(new ClaimExpeditionRewardsSignal { ExpeditionID = id });
        float Counted() => Game.Get<TaskManager>().DailyTaskDataList.Single(static task => task.Id == "17").CurrentValue;
    }

    [Fact]
    public void An_expedition_whose_timer_was_lost_starts_again()
    {
        Begin();
        // Removes only the timer. The expedition itself stays in the list, and without a new timer
        // it would never return.
        Game.Fire(new RemoveTimeSignal
        {
            GUID = Expeditions.StartedExpeditions[0].ExpeditionID, CompletedActionTypeID = CompletedActionTypeEnum.ExpeditionEnd,
        });
        Game.Tick();
        Game.Restart();
        // Time is counted from the restart, so the expedition runs its full half hour again.
        Game.LetPass(TimeSpan.FromMinutes(31));
        Assert.True(Expeditions.StartedExpeditions[0].IsExpeditionReadyToClaim);
    }

    [Fact]
    public void Calling_it_back_brings_nothing_and_it_can_be_sent_again()
    {
        Press(1, "Button");
        Press(1, "Button"); // A double click doesn't call it back.
        Assert.True(Expeditions.IsAnyExpeditionOngoing);
        // Half a second is enough for the next press to count as a separate one.
        Game.Play(0.5);
        Press(1, "Button");
        Game.LetPass(TimeSpan.FromHours(1));
        Assert.False(Expeditions.IsAnyExpeditionOngoing);
        Assert.All(Cards(), static card => Assert.True(card.Find<Button>("Button").Active));
    }

    [Fact]
    public void A_video_doubles_what_it_brings()
    {
        Begin();
        Game.LetPass(TimeSpan.FromMinutes(31));
        Press(1, "AdsButton");
        Game.HearOut();
        Game.Play(3);
        Assert.Equal(200, Game.Owned(ResourceTypeEnum.Electron));
    }

    [Fact]
    public void An_expedition_whose_duration_is_no_longer_offered_is_cancelled_when_it_is_shown()
    {
        // Nothing offers 99 hours, so opening the window has to cancel the expedition and unlock
        // all cards.
        Begin(hours: 99);
        _interface.Open(WindowTypeEnum.ExpeditionWindow);
        Game.Tick(2);
        Assert.False(Expeditions.IsAnyExpeditionOngoing);
        Assert.All(Cards(), static card => Assert.True(card.Find<Button>("Button").Active));
    }

    private void Begin(float hours = 0.5f) => Game.Fire(new BeginExpeditionSignal
    {
        ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = hours,
    });

    private IEnumerable<SceneObject> Cards() => _interface.Find<Widget>(WindowTypeEnum.ExpeditionWindow, "Expeditions").Get<ItemList>()!.Rows;

    /// <summary>
    /// Opens the window only if needed, so it also works right after a restart. Cards are counted
    /// from 0.
    /// </summary>
    private void Press(int card, string button)
    {
        if (!_interface.IsOpen(WindowTypeEnum.ExpeditionWindow)) _interface.Open(WindowTypeEnum.ExpeditionWindow);
        _interface.Press(Cards().ElementAt(card).Find<Button>(button));
    }
}
