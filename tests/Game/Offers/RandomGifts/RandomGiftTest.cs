/*
 * Checks which gifts are offered for a video, when their panel comes and goes, and what holds it
 * back. Most tests share one game with a tiny reward table, reached through Game and Panel, and
 * move its clock by playing seconds. The test of the player's progress starts a separate game
 * instead, without that table. The timings build on a wait of about 30 seconds, after which a gift
 * stays for the reaction time and slides out.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class RandomGiftTest : IDisposable
{
    /// <summary>
    /// One common and one rare reward make the offer predictable. The 60 quarks are only a base
    /// that is multiplied by level, which is why the panel shows 400 below.
    /// </summary>
    private readonly ShownInterface _interface = new(new TestBindings(static bind => bind.Given(new RandomRewardedVideoRewardsSO
    {
        ReactionTime = 8,
        Rewards =
        {
            [RandomRewardedVideoRewardEnum.QuarkReward] = new RandomRewardedVideoRewardSO
            {
                ResourceType = Quark, RewardAmount = 60, IsLevelMultipliedReward = true,
            },
        },
        VirtualCurrencyRewards =
        {
            [RandomRewardedVideoRewardEnum.TachyonReward] = new RandomRewardedVideoRewardSO { ResourceType = Tachyon, RewardAmount = 1 },
        },
    })));

    private PlayedGame Game => _interface.Game;

    private Widget Panel => Game.Scene(SceneTypeEnum.UI).Find<Widget>("RewardedVideoWindow");

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(false, false, new[] { Quark }, new[] { Tachyon })]
    [InlineData(true, false, new[] { Quark, Nucleon }, new[] { Tachyon })]
    [InlineData(true, true, new[] { Quark, Nucleon, Electron, Hydrogen, Helium }, new[] { Tachyon, Skipits })]
    public void Gifts_suit_the_progress_of_the_player_and_each_fourth_is_a_rare_one(
        bool hasGluonFields, bool isLater, ResourceTypeEnum[] gifts, ResourceTypeEnum[] rare)
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var quests = game.Get<QuestMediator>();
        quests.GetMissionByType(MissionIDTypeEnum.Quest002Mission01)!.IsClaimed = hasGluonFields;
        quests.GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale)!.Claimed = quests.GetQuestByType(QuestTypeEnum.quest_healing)!.Claimed = isLater;
        // Offers 4, 8 and so on up to 160 count as rare, which gives 40 rare and 120 common ones.
        // That is enough for each expected resource to turn up. The lookup runs the query once and
        // in order, as a second run would make new offers.
        var offers = Enumerable.Range(1, 160).Select(number => (IsRare: number % 4 == 0, game.Get<RewardedVideoManager>().MakeOffer().Resource))
            .ToLookup(static offer => offer.IsRare, static offer => offer.Resource);
        Assert.Equal(gifts.Order(), offers[false].Distinct().Order());
        Assert.Equal(rare.Order(), offers[true].Distinct().Order());
    }

    [Fact]
    public void A_gift_slides_in_and_out_and_is_paid_for_its_video()
    {
        var paid = Game.Listen<ResourceSignal>();
        Game.Play(25);
        Assert.False(Panel.Active);
        Game.PlayUntil(() => Panel.Active);
        // The reaction time of 8 seconds is over, yet the panel still rests at 0. The next 2
        // seconds cover the slide out, and a gift that was ignored pays nothing.
        Game.Play(8);
        Assert.Equal((true, 0), (Panel.Active, Panel.Position.X));
        Game.Play(2);
        Assert.False(Panel.Active);
        Assert.Empty(paid);

        Game.PlayUntil(() => Panel.Active);
        Game.Play(0.5);
        Assert.Equal("400", Panel.Find<Label>("RewardQuantity").Text);
        _interface.Press(Panel.Find<Button>("PlayAddButton"));
        Assert.False(Panel.Active);
        // The panel goes at the press, but the payment comes with the end of the video and must
        // equal the amount shown.
        Game.HearOut();
        Assert.Equal(400, Assert.Single(paid).Value);
    }

    [Theory]
    [InlineData(WindowTypeEnum.ShopWindow, true)]
    [InlineData(WindowTypeEnum.PlanetConfigurationWindow, false)]
    public void Of_all_windows_only_the_design_of_a_planet_keeps_gifts_away(WindowTypeEnum window, bool isOffered)
    {
        _interface.Open(window);
        Game.Play(32);
        Assert.Equal(isOffered, Panel.Active);
        Game.Type(Key.Escape);
        Game.Play(31); // After a design the wait begins now, after a gift it begins when that is gone.
        // In the shop, the gift comes at about 30 seconds and is gone by about 40, so the next is
        // due near 70 and none shows at 63. After the planet's design the wait starts at the
        // closing, and 31 seconds are enough.
        Assert.NotEqual(isOffered, Panel.Active);
    }

    [Fact]
    public void A_lesson_keeps_gifts_away_and_the_wait_begins_again_after_it()
    {
        Game.PlayUntil(() => Panel.Active);
        Teach(true);
        Assert.False(Panel.Active);
        Game.Play(45);
        // The timer doesn't merely run unseen during a lesson, it doesn't exist. So the wait
        // starts from zero afterwards: nothing after 29 seconds, a gift after 31.
        Assert.False(Game.Get<TimeManager>().HasTimer(RewardedVideoWindowController.Timer, CompletedActionTypeEnum.RandomRewardedVideoCounter));
        Teach(false);
        Game.Play(29);
        Assert.False(Panel.Active);
        Game.Play(2);
        Assert.True(Panel.Active);

        void Teach(bool isTaught)
        {
            // The flag is set before the signal, so that listeners read the new state. The same
            // signal serves for the beginning and the end of a lesson.
            Game.Get<TutorialManager>().IsTutorialStarted = isTaught;
            Game.Fire(new StopTutorialSignal());
        }
    }

    /// <summary>A player who flies around triggers these lessons all the time.</summary>
    [Fact]
    public void Lessons_that_are_done_keep_no_gift_away()
    {
        // The signals come each second for 31 seconds. If one of them restarted the wait, the
        // panel could not be there at the end.
        for (var second = 0; second < 31; second++)
        {
            Game.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
            Game.Fire(new StopTutorialSignal());
            Game.Play(1);
        }

        Assert.True(Panel.Active);
    }
}
