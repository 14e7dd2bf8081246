using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class RandomGiftTest : IDisposable
{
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
    [InlineData(true, true, new[] { Quark, Nucleon, Electron, Hydrogen }, new[] { Tachyon, Skipits })]
    public void Gifts_are_what_the_player_knows_and_each_fourth_is_a_rare_one(
        bool hasGluonFields, bool isLater, ResourceTypeEnum[] gifts, ResourceTypeEnum[] rare)
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        game.PayEach(1, Nucleon, Electron, Hydrogen);
        var quests = game.Get<QuestMediator>();
        quests.GetMissionByType(MissionIDTypeEnum.Quest002Mission01)!.IsClaimed = hasGluonFields;
        quests.GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale)!.Claimed = quests.GetQuestByType(QuestTypeEnum.quest_healing)!.Claimed = isLater;
        var offers = Enumerable.Range(1, 160).Select(number => (IsRare: number % 4 == 0, game.Get<RewardedVideoManager>().MakeOffer().Resource))
            .ToLookup(static offer => offer.IsRare, static offer => offer.Resource);
        Assert.Equal(gifts.Order(), offers[false].Distinct().Order());
        Assert.Equal(rare.Order(), offers[true].Distinct().Order());
    }

    [Fact]
    public void Before_space_is_open_a_gift_is_at_most_one_load()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        Assert.Equal((Quark, 30), game.Get<RewardedVideoManager>().MakeOffer());
    }

    [Fact]
    public void A_gift_slides_in_and_out_and_is_paid_for_its_video()
    {
        var paid = Game.Listen<ResourceSignal>();
        Game.Play(25);
        Assert.False(Panel.Active);
        Game.PlayUntil(() => Panel.Active);
        Game.Play(1);
        Assert.Equal(0, Panel.Position.X);
        _interface.Open(WindowTypeEnum.ShopWindow);
        Game.Play(12);
        Assert.True(Panel.Active);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(9);
        Assert.False(Panel.Active);
        Assert.Empty(paid);

        Game.PlayUntil(() => Panel.Active);
        Game.Play(0.5);
        _interface.Press(Panel.Find<Label>("RewardQuantity")); // The whole card is a button.
        Assert.False(Panel.Active);
        Game.HearOut();
        Assert.Equal(400, Assert.Single(paid).Value);
    }

    [Fact]
    public void No_booster_multiplies_a_gift()
    {
        Game.Pay(Boost2, 1);
        Game.Get<GlobalBoosters>().TryStart(Boost2, 300);
        Game.PlayUntil(() => Panel.Active);
        Game.Play(0.5);
        var before = Game.Owned(Quark);
        var shown = Panel.Find<Label>("RewardQuantity");
        Assert.Equal("+400", shown.Text);
        _interface.Press(shown);
        Game.HearOut();
        Assert.Equal(400, Game.Owned(Quark) - before);
    }

    [Fact]
    public void No_gift_is_offered_before_the_atoms()
    {
        var atoms = Game.Get<QuestMediator>().GetQuestByType(QuestTypeEnum.quest_travel_to_the_atomic_scale)!;
        atoms.Claimed = false;
        Game.Play(65);
        Assert.False(Panel.Active);
        atoms.Claimed = true;
        Game.PlayUntil(() => Panel.Active);
    }

    /// <summary>A player who flies around triggers these lessons all the time.</summary>
    [Fact]
    public void Lessons_that_are_done_keep_no_gift_away()
    {
        for (var second = 0; second < 33; second++)
        {
            Game.Fire(new TutorialSignal(TutorialTypeEnum.FirstDamageTutorial));
            Game.Fire(new StopTutorialSignal());
            Game.Play(1);
        }

        Assert.True(Panel.Active);
    }

    [Fact]
    public void A_gift_waits_during_a_lesson_but_does_not_come_soon_after_one()
    {
        Game.PlayUntil(() => Panel.Active);
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        Game.Play(12);
        Game.Get<TutorialManager>().IsTutorialStarted = false;
        Game.Fire(new TutorialCompletionSignal());
        Assert.True(Panel.Active);
        Game.Play(10);
        Assert.False(Panel.Active);

        Game.Play(15);
        Game.Fire(new StopTutorialSignal { Rest = 25 });
        Game.Play(28);
        Assert.False(Panel.Active);
        Game.Play(4);
        Assert.True(Panel.Active);
    }

    [Fact]
    public void No_lesson_begins_while_a_gift_waits_for_the_player()
    {
        Game.PlayUntil(() => Panel.Active);
        Assert.True(Game.Get<PlayerAttention>().HasOffer);
        Game.PlayUntil(() => !Panel.Active);
        Assert.False(Game.Get<PlayerAttention>().HasOffer);
    }
}
