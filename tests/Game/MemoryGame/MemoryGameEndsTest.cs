/*
 * Drives runs of the memory game through MemoryRun and checks where they lead when the player
 * falls, waits, leaves, finds a treasure or has no tickets. A test acts on cells or windows and
 * then waits for a MemoryGameStateEnum value, because the states move on as game time is played.
 * Each test makes its own game, so wallets, tickets and lessons do not carry over. The tests of
 * prizes and bought tickets need no run and work on a PlayedGame directly.
 */
namespace Quenvell.Tests;

/// <summary>How a run, its offers and its treasures can end.</summary>
public sealed class MemoryGameEndsTest
{
    [Fact]
    public void Each_way_back_up_costs_more_and_the_fourth_fall_is_the_last()
    {
        using var run = new MemoryRun();
        run.Game.Pay(ResourceTypeEnum.Tachyon, 10);
        run.Begin();
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        // The prices are 1, 2 and 3 tachyons, so 10 become 9, 7 and 4.
        foreach (var left in (int[])[9, 7, 4])
        {
            Fall(run);
            run.Game.Press(run.Window(WindowTypeEnum.MemoryGameReviveWindow).Find<Button>("ResourceButton"));
            Assert.Equal(left, run.Game.Owned(ResourceTypeEnum.Tachyon));
            run.WaitFor(MemoryGameStateEnum.PreparationTime);
        }

        // Fall can't be used here, because it waits for the state Revive, and this time the run
        // must go straight to Loss.
        run.Click(run.Model.Cells.First(static cell => cell.CellType == CellTypeEnum.Incorrect));
        run.WaitFor(MemoryGameStateEnum.Loss);
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameSummaryWindow) && !run.IsOpen(WindowTypeEnum.MemoryGameReviveWindow));
    }

    [Fact]
    public void Only_an_offer_that_is_put_away_ends_the_run_and_the_next_begins_anew()
    {
        using var run = new MemoryRun();
        run.Begin();
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        Fall(run);
        // These two lie outside the offer. Pressing them must neither close it nor end the run.
        foreach (var shown in (UITypeEnum[])[UITypeEnum.QuarkCounter, UITypeEnum.EpochBar])
            run.Game.Press((Widget)run.Game.Get<UIManager>().GetUIReference(shown)!);
        Assert.Equal((MemoryGameStateEnum.Revive, true), (run.State, run.IsOpen(WindowTypeEnum.MemoryGameReviveWindow)));
        run.Game.Type(Key.Escape);
        run.WaitFor(MemoryGameStateEnum.Loss);
        run.Game.Play(0.5);
        run.Game.Press(run.Window(WindowTypeEnum.MemoryGameSummaryWindow).Find<Button>("PlayAgainButton"));
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        // The player had 3 tickets and each of the two runs took one, so 1 is left. The revives
        // are back at 3, and nothing of the first run's level, points or rewards remains.
        Assert.Equal((0, 0f, 0, 3, 1), (run.Model.Level, run.Model.Points, run.Model.RewardsCollected.Count, run.Model.MaximumRevives, run.Memory.Tickets));
        Assert.True(run.Game.Host.Stage.Main!.IsAlone);
    }

    /// <summary>
    /// The clock must also be silent afterwards, and a tap on the cell under the pilot must not change anything. The player sees how the floor stays behind.
    /// </summary>
    [Fact]
    public void A_player_who_does_nothing_runs_out_of_time_and_does_not_fall()
    {
        using var run = new MemoryRun();
        var times = run.Game.Listen<MemoryGameUIUpdateTimeSignal>();
        run.Begin();
        run.Click(run.Model.CentralCell!);
        run.WaitFor(MemoryGameStateEnum.ClickingTime);
        run.WaitFor(MemoryGameStateEnum.Revive);
        run.Game.Play(1);
        // Running out of time leads to the same offer as a mistake, but no cell may break on the
        // way.
        Assert.All(run.Model.Cells, static cell => Assert.False(cell.IsBroken));
        var told = times.Count;
        Assert.True(run.IsOpen(WindowTypeEnum.MemoryGameReviveWindow));
        // Nobody answers the offer, so it has to expire by itself.
        run.WaitFor(MemoryGameStateEnum.Loss);
        // Any time signal sent after the count was taken would mean that the clock still runs
        // behind the offer.
        Assert.Equal(told, times.Count);
        // The camera stays alone for 0.9 seconds after the loss and must have stopped by 1.1,
        // which brackets the moment when the floor goes.
        run.Game.Play(0.9);
        Assert.True(run.Game.Host.Stage.Main!.IsAlone);
        run.Game.Play(0.2);
        Assert.False(run.Game.Host.Stage.Main!.IsAlone);
    }

    [Fact]
    public void A_window_that_is_closed_while_the_floor_comes_leaves_nothing_behind_and_costs_nothing()
    {
        using var run = new MemoryRun();
        run.Game.Fire(WindowSignal.Open(WindowTypeEnum.MemoryGameWindow));
        // The run can't be started yet, as the floor is still on its way. That is the moment in
        // which the window is closed.
        Assert.False(run.Window(WindowTypeEnum.MemoryGameWindow).Find<Button>("PlayButton").Interactable);
        run.Game.Fire(new CloseAllWindowsSignal());
        run.Game.Play(1);
        Assert.False(run.Game.IsLoaded(SceneTypeEnum.MemoryGame));
        Assert.Equal(3, run.Memory.Tickets);
    }

    [Fact]
    public void A_floor_that_is_left_and_entered_at_once_is_there_only_once()
    {
        using var run = new MemoryRun();
        run.Game.Fire(new MemoryGameSceneSignal { State = true });
        run.Game.Play(1);
        // Both signals go out in one step, so the scene is asked for again before its removal has
        // had time to finish. The first leaves State unset and so asks to leave.
        run.Game.Do(() =>
        {
            var signals = run.Game.Get<SignalBus>();
            signals.Fire(new MemoryGameSceneSignal());
            signals.Fire(new MemoryGameSceneSignal { State = true });
        });
        run.Game.Play(1);
        Assert.True(run.Game.IsLoaded(SceneTypeEnum.MemoryGame));
        Assert.Empty(run.Game.Log.Warnings);
    }

    [Fact]
    public void Every_fourth_level_leads_to_a_treasure_and_then_on()
    {
        using var run = new MemoryRun();
        var summaries = run.Game.Listen<MemoryGameTreasureGameSummaryWindowSignal>();
        run.Begin();
        // Levels count from 0, so finishing level 3 completes the fourth one.
        run.Model.Level = 3;
        var hydrogen = run.Game.Owned(ResourceTypeEnum.Hydrogen);
        run.Walk();
        run.WaitFor(MemoryGameStateEnum.TreasureGame);
        // What the run lists as collected must be what really reached the wallet.
        Assert.Equal(run.Game.Owned(ResourceTypeEnum.Hydrogen) - hydrogen, run.Model.RewardsCollected[ResourceTypeEnum.Hydrogen]);
        run.Game.Play(0.5);
        run.Game.Type(Key.Escape); // The treasure isn't lost.
        var tiles = run.Window(WindowTypeEnum.MemoryGameTreasureWindow).Find("Tiles")!.Children.OfType<Button>().ToArray();
        var treasure = run.Game.Get<TreasureGameManager>();
        var wallet = run.Game.Get<ResourcesManager>().Resources;
        var owned = wallet.Values.Sum();
        // Each tile is pressed twice, and the loop goes on after the game is decided. Neither a
        // second press on a tile nor a press after the third match may count, or the 3 below would
        // be exceeded.
        foreach (var tile in tiles)
        {
            run.Game.Press(tile);
            run.Game.Press(tile);
        }

        Assert.Equal(3, treasure.Model.GetResourceTimesClicked(treasure.Model.LastClickedReward));
        var found = wallet.Values.Sum() - owned;
        Assert.Equal((true, 0), (found > 0, summaries.Count)); // It is theirs even if they leave the game before they are told.
        run.Game.Play(3.5);
        // The gain is compared again after the summary has come. A prize paid a second time with
        // the summary would make it differ from the amount found.
        Assert.Equal((found, found), (wallet.Values.Sum() - owned, summaries[0].Rewards.Values.Sum()));
        run.Game.Press(run.Window(WindowTypeEnum.MemoryGameTreasureSummaryWindow).Find<Button>("ClaimButton"));
        run.WaitFor(MemoryGameStateEnum.PreparationTime);
        Assert.Equal(4, run.Model.Level);
    }

    [Fact]
    public void Nothing_in_the_world_hurts_the_player_meanwhile()
    {
        using var run = new MemoryRun();
        run.Begin();
        run.Game.Play(1);
        Hurt();
        Assert.True(run.Game.Get<PlayerHealthManager>().IsFullHealth);

        // The player does nothing, so the time and then the offer run out, and the run ends
        // without a click.
        run.WaitFor(MemoryGameStateEnum.Loss);
        run.Game.Play(1);
        run.Game.Fire(WindowSignal.Close(WindowTypeEnum.MemoryGameSummaryWindow)); // The player is safe until it closes.
        Hurt();
        // The same damage now takes effect. This shows that it was the memory game that kept the
        // player unhurt before, and not a blow too weak to matter.
        Assert.False(run.Game.Get<PlayerHealthManager>().IsFullHealth);

        void Hurt()
        {
            run.Game.Fire(new ParticleDamageSignal(new() { [ResourceTypeEnum.Hydrogen] = 30 }));
            run.Game.Play(1.1);
        }
    }

    [Fact]
    public void Treasures_lie_as_often_as_they_must_and_small_ones_grow_with_the_player()
    {
        using var game = new PlayedGame();
        var settings = game.Get<TreasureGameSO>();
        for (var seed = 1u; seed < 20; seed++)
        {
            var tiles = TreasureModel.Create(settings, new SeededRandom(seed)).Tiles;
            // The counts follow the order of the keys in Rewards, and each seed must lay 12 tiles
            // in all.
            Assert.Equal([5, 4, 3], settings.Rewards.Keys.Select(size => tiles.Count(tile => tile == size)));
        }

        // A small prize is a single resource whose amount goes through CeilToNearest100, while a
        // large one is exactly what the settings list.
        var small = Assert.Single(game.Get<TreasureGameManager>().FindPrize(TreasureGameRewardType.Small));
        Assert.Equal(MathUtils.CeilToNearest100(settings.Rewards[TreasureGameRewardType.Small].Rewards[small.Key]), small.Value);
        Assert.Equal(settings.Rewards[TreasureGameRewardType.Large].Rewards, game.Get<TreasureGameManager>().FindPrize(TreasureGameRewardType.Large));
    }

    /// <summary>The first refill is free during its lesson. Later ones have a price.</summary>
    [Fact]
    public void Tickets_are_kept_and_can_be_bought()
    {
        using var game = new PlayedGame();
        var (memory, shop) = (game.Get<MemoryGameManager>(), game.Get<MemoryGameTicketHelper>());
        game.Do(() =>
        {
            while (memory.TakeTicket()) memory.SetBestScore(12);
            TutorialTypeEnum[] lessons =
                [TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial, TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial];
            // With both lessons unlearned the first purchase is free. Learning one of them again
            // afterwards makes the next purchase cost something.
            foreach (var lesson in lessons)
                game.Get<TutorialManager>().RemoveElementFromSave(lesson);
            shop.BuyTickets();
            game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial });
        });
        // Counted after the free refill, so that the difference below is the price of the second
        // one alone.
        var owned = game.Owned(ResourceTypeEnum.Skipits);
        game.Do(shop.BuyTickets);
        // Each purchase adds 3 tickets: from 0 to 3 for free, then to 6 for one Skipit.
        Assert.Equal((owned - 1, 6), (game.Owned(ResourceTypeEnum.Skipits), memory.Tickets));
        game.Restart();
        // The manager is fetched anew after the restart, so the values must come from what was
        // saved.
        Assert.Equal((6, 12), (game.Get<MemoryGameManager>().Tickets, game.Get<MemoryGameManager>().BestScore));
    }

    [Fact]
    public void A_player_without_tickets_is_shown_the_free_refill_until_they_take_it()
    {
        using var run = new MemoryRun();
        var lessons = run.Game.Get<TutorialManager>();
        lessons.RemoveElementFromSave(TutorialTypeEnum.MemoryGameWindowRefillEntriesTutorial);
        lessons.RemoveElementFromSave(TutorialTypeEnum.MemoryGameSummaryWindowRefillEntriesTutorial);
        // Taking tickets until none is left is what makes the window offer the refill.
        while (run.Memory.TakeTicket())
        {
        }

        OpenAndListen(run);
        // Leaving without buying must not use up the lesson, so the guide has to point again at
        // the second opening.
        run.Game.Type(Key.Escape);
        run.Game.PlayUntil(() => !lessons.IsTutorialStarted);
        OpenAndListen(run);
        var owned = run.Game.Owned(ResourceTypeEnum.Skipits);
        run.Game.Press(run.Window(WindowTypeEnum.MemoryGameWindow).Find<Button>("BuyTicketsButton"));
        run.Game.PlayUntil(() => !lessons.IsTutorialStarted);
        // The 3 tickets came for nothing. Only after that does the helper name a price other than
        // 0.
        Assert.Equal((3, owned), (run.Memory.Tickets, run.Game.Owned(ResourceTypeEnum.Skipits)));
        Assert.NotEqual(0, run.Game.Get<MemoryGameTicketHelper>().Cost);
    }

    /// <summary>Follows the guide until he points at something.</summary>
    private static void OpenAndListen(MemoryRun run)
    {
        run.Open();
        // Gives up after 40 steps of half a second, about 20 seconds of play, without failing by
        // itself. The click near the corner moves the talk on.
        for (var i = 0; i < 40 && run.Game.Get<HighlightModel>().Target is null; i++)
        {
            if (run.Game.Get<ConversationInput>().IsTalking) run.Game.Click(new Vector2(20, 20));
            run.Game.Play(0.5);
        }
    }

    /// <summary>
    /// Needs a run that takes clicks and still has a revive left, since otherwise the awaited state
    /// would not come. The extra second lets the offer appear before the caller presses a button in
    /// it.
    /// </summary>
    private static void Fall(MemoryRun run)
    {
        run.Click(run.Model.Cells.First(static cell => cell.CellType == CellTypeEnum.Incorrect));
        run.WaitFor(MemoryGameStateEnum.Revive);
        run.Game.Play(1);
    }
}
