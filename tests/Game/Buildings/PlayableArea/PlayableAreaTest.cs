/*
 * Follows the playable area from the purchase of a level to the border that is drawn, the price
 * label, the sight behind the old border and the advice to grow. PlayableAreaManager holds the
 * level, and most tests set it directly, while Buy goes through the payment. The reach for the
 * camera arrives by signal and the drawn size is read from the stage, so both can be compared
 * while the area grows. Tests that measure distances first fire the grid size, on which these
 * depend.
 */
namespace Quenvell.Tests;

public sealed class PlayableAreaTest : IDisposable
{
    private readonly PlayedGame _game = new();

    /// <summary>
    /// This is the size that the boundary is drawn with, which may lag behind the reach while the
    /// area grows. At rest it is twice the reach, such as 560 for 280.
    /// </summary>
    private float Seen => _game.Host.Stage.Values.Get("_PlayableAreaBoundarySize").X;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_area_follows_layer_and_level_and_is_seen_to_grow()
    {
        var reach = 0f;
        _game.Get<SignalBus>().Subscribe<ModifyPlayableAreaSignal>(signal => reach = signal.CameraRestrictionMaxDistance);
        // With 70 fields, level 0 reaches 4 * 70 = 280 and level 1 reaches 7 * 70 = 490 in the QGP
        // layer.
        _game.Fire(new InitializeGridSizeSignal { GridWidth = 70, GridHeight = 70 });
        Show(LayerTypeEnum.QGP);
        Assert.Equal((280, 560), (reach, Seen));

        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(1));
        _game.Play(0.5);
        // The reach jumps to 490 at once, but the drawn size is still on its way from 560 to 2 *
        // 490 = 980.
        Assert.Equal((490, 760), (reach, MathF.Round(Seen)));
        _game.Play(1);
        Assert.Equal(980, Seen);

        // A smaller area isn't animated: one tick later both values are back at those of level 0.
        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(0));
        _game.Tick();
        Assert.Equal((280, 560), (reach, Seen));

        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(7));
        _game.Play(5.1);
        Assert.Equal(21000, Seen);

        // A change of layer isn't animated either. The level stays 7, yet Space gives another
        // reach, again with twice its value drawn.
        Show(LayerTypeEnum.Space);
        Assert.Equal((11900, 23800), (reach, Seen));
    }

    [Fact]
    public void A_level_is_paid_and_kept_at_once_and_only_one_at_a_time()
    {
        var area = _game.Get<PlayableAreaManager>();
        // Without oxygen the purchase is refused.
        Assert.False(Buy());
        _game.Pay(ResourceTypeEnum.Oxygen, 5000);
        var left = 5000 - area.NextLevelRequirements[ResourceTypeEnum.Oxygen];
        // The tuple is evaluated from left to right, so the second purchase comes while the first
        // is still growing. It isn't refused for its price, as the same oxygen pays for it after
        // the restart.
        Assert.Equal((true, false), (Buy(), Buy()));
        Assert.Equal((1, left), (area.CurrentStructureLevel, _game.Owned(ResourceTypeEnum.Oxygen)));

        _game.Tick();
        // One tick is enough to keep both the level and the payment, long before the growth would
        // have ended.
        _game.Restart();
        Assert.Equal((1, left), (_game.Get<PlayableAreaManager>().CurrentStructureLevel, _game.Owned(ResourceTypeEnum.Oxygen)));
        // The restart has ended the growth, so the next level can be bought at once. Without a
        // restart, the 9 seconds below let it end.
        Assert.True(Buy());
        _game.Play(9);
        Assert.True(Buy());
    }

    [Fact]
    public void The_player_sees_the_whole_area_while_it_grows_and_then_the_game_again()
    {
        _game.OpenGameScene();
        _game.Pay(ResourceTypeEnum.Oxygen, 5000);
        Assert.True(Buy());
        _game.Play(3);
        // The main camera is alone 3 seconds after the purchase and no longer 7.5 seconds after
        // it.
        Assert.True(_game.Host.Stage.Main!.IsAlone);
        _game.Play(4.5);
        Assert.False(_game.Host.Stage.Main!.IsAlone);
    }

    [Fact]
    public void The_label_names_everything_that_the_next_level_costs()
    {
        var area = _game.Get<PlayableAreaManager>();
        _game.Do(() => area.SetStructureLevel(5));
        _game.Build(StructureTypeEnum.PlayableAreaStructure);
        _game.OpenGameScene();
        _game.Play(1);
        var price = _game.Scene(SceneTypeEnum.Game).GetInChildren<PlayableAreaDiegeticController>()!.Object.GetAllInChildren<IconTextBox>();
        // The sequences are compared with their order, so the label must show each resource of the
        // price, in the order of the requirements.
        Assert.Equal(area.NextLevelRequirements.Keys, price.Select(static amount => amount.ResourceType));
    }

    [Fact]
    public void Each_time_the_border_moves_the_player_is_led_to_a_sight_behind_the_old_one()
    {
        var (news, area) = (_game.Listen<TriumphSignal>(), _game.Get<PlayableAreaManager>());
        _game.Fire(new InitializeGridSizeSignal { GridWidth = 70, GridHeight = 70 });
        for (var level = 1; level <= area.MaxStructureLevel; level++)
        {
            _game.Do(() => area.SetStructureLevel(level));
            // The levels are set without playing the growth, so its end is fired by hand. Sight
            // and news are expected to have changed as soon as this returns.
            _game.Fire(new PlayableAreaGrownSignal());
            var sight = _game.Get<NewLand>().Sight!.Value;
            // The sight must lie between the old and the new border, so that it couldn't be
            // reached before.
            Assert.InRange(sight.Place.Length(), area.FormerWorldSizeArea, area.CurrentWorldSizeArea);
            Assert.Equal(sight.Name, news[^1].Title);
        }
    }

    [Fact]
    public void No_billboard_covers_the_new_sight_until_the_player_flies_on()
    {
        _game.Fire(new InitializeGridSizeSignal { GridWidth = 70, GridHeight = 70 });
        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(1));
        _game.Fire(new PlayableAreaGrownSignal());
        _game.Do(_game.Get<NewLand>().Visit);
        // The hold on the billboards must outlast the arrival, so two seconds pass before it is
        // checked. Only the flight below releases it.
        _game.Play(2);
        Assert.True(_game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Billboards));
        _game.Do(() => _game.Get<CameraModel>().InvokeFly(default));
        Assert.False(_game.Get<PlayerHolds>().IsHeld(PlayerHoldEnum.Billboards));
    }

    [Fact]
    public void A_larger_universe_is_news_as_soon_as_the_player_can_pay_for_it()
    {
        Assert.Null(FindNews());
        // The claimed quest alone promises nothing. It also takes the building, which follows
        // next.
        _game.Do(() => _game.Get<QuestManager>().GetQuestDataByType(QuestTypeEnum.quest_create_starburst_region)!.Claimed = true);
        Assert.Null(FindNews());
        _game.Build(StructureTypeEnum.PlayableAreaStructure);
        // Without oxygen the promise is there, but with an endless wait. Once the price is in the
        // wallet, the wait is 0.
        Assert.Equal(double.PositiveInfinity, FindNews()?.SecondsLeft);
        _game.Pay(ResourceTypeEnum.Oxygen, 5000);
        Assert.Equal(0, FindNews()?.SecondsLeft);
        _game.Do(() => _game.Get<PlayableAreaManager>().SetStructureLevel(7));
        Assert.Null(FindNews());

        // SingleOrDefault gives null if there is no promise and throws if there are several, so
        // each call also checks that there is at most one.
        Promise? FindNews() => _game.Get<GrowingUniverse>().FindPromises().SingleOrDefault();
    }

    [Fact]
    public void A_larger_universe_isnt_recommended_if_it_takes_what_a_mission_needs()
    {
        using var game = new PlayedGame(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_dirizozud), MissionIDTypeEnum.Quest013Mission01));
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        game.Do(() => game.Get<PlayableAreaManager>().SetStructureLevel(3));
        var sites = game.Get<StructureManager>();
        sites.OpenSite(StructureTypeEnum.MixerStructure);
        // The wallet gets exactly the oxygen that the open mixer site needs, so any purchase of
        // area would take from the mission.
        game.Pay(ResourceTypeEnum.Oxygen, sites.GetStructureResources(StructureTypeEnum.MixerStructure)[ResourceTypeEnum.Oxygen]);
        game.Play(2);
        var universe = game.Get<GrowingUniverse>();
        Assert.Equal(("You are saving oxygen for \"Build DirizoZud\"", 0), (universe.TellSaved(), universe.FindPromises().Count()));
        // Now there is enough for both, so nothing has to be saved and the larger universe is
        // promised again.
        game.Pay(ResourceTypeEnum.Oxygen, 100_000);
        Assert.Equal(("", 1), (universe.TellSaved(), universe.FindPromises().Count()));
    }

    /// <summary>
    /// The purchase runs inside Do, which takes an action without a result, so the answer leaves
    /// the lambda through a local.
    /// </summary>
    private bool Buy()
    {
        var isBought = false;
        _game.Do(() => isBought = _game.Get<PlayableAreaManager>().TryIncreaseStructureLevel());
        return isBought;
    }

    /// <summary>
    /// One tick is played after the signal, so that the reach and the drawn size belong to the new
    /// layer when they are read.
    /// </summary>
    private void Show(LayerTypeEnum layer)
    {
        _game.Fire(new ChangeLayerSignal { CurrentLayerType = layer });
        _game.Tick();
    }
}
