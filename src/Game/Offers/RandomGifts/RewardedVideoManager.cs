namespace Quenvell.Game;

/// <summary>Chooses the gifts that are offered for a video and pays them. Resources that the player lacks are more likely.</summary>
public sealed class RewardedVideoManager(
    RandomRewardedVideoRewardsSO settings, EconomyMediator economy, ResourcesMediator wallet, QuestMediator quests,
    SeededRandom random, SignalBus signalBus, ILogger<RewardedVideoManager> logger)
{
    /// <summary>Smallest amount of a gift that grows with the player's level.</summary>
    private const int LeastReward = 400;

    private RandomRewardedVideoRewardSO? _offered;
    private int _offers;

    /// <summary>Chooses the next gift.</summary>
    public (ResourceTypeEnum Resource, double Amount) MakeOffer()
    {
        var isRare = ++_offers >= settings.VirtualCurrencyOccurrenceCounter;
        if (isRare) _offers = 0;
        _offered = isRare ? DrawRare() : DrawOrdinary();
        return (_offered.ResourceType, AmountOf(_offered));
    }

    /// <summary>Pays the last offer after the player has watched the video.</summary>
    public void Pay()
    {
        if (_offered is not { } gift) return;
        var amount = AmountOf(gift);
        logger.LogInformation("Random Rewarded Video -> {Resource} : {Amount}", gift.ResourceType, amount);
        signalBus.Fire(ResourceSignal.Add(gift.ResourceType, amount));
        signalBus.Fire<WatchAdTaskSignal>();
    }

    private int AmountOf(RandomRewardedVideoRewardSO gift) => gift.IsLevelMultipliedReward
        ? MathUtils.CeilToNearest100(Math.Max((int)economy.GetLevelScaleValue(gift.RewardAmount), LeastReward))
        : gift.RewardAmount;

    private RandomRewardedVideoRewardSO DrawOrdinary()
    {
        var count = quests.IsClaimed(QuestTypeEnum.quest_travel_to_the_atomic_scale) ? settings.Rewards.Count
            : quests.IsClaimed(MissionIDTypeEnum.Quest002Mission01) ? settings.RewardsCountBeforeAtomLayerUnlocked
            : settings.RewardsCountBeforeGluonFields;
        var gifts = settings.Rewards.Values.Take(count).ToArray();
        var weights = Array.ConvertAll(gifts, gift => Lacks(gift) ? gifts.Length : 1);
        var ticket = random.Below(weights.Sum());
        var chosen = 0;
        while (ticket >= weights[chosen]) ticket -= weights[chosen++];
        return gifts[chosen];
    }

    private RandomRewardedVideoRewardSO DrawRare()
    {
        var gifts = settings.VirtualCurrencyRewards.Values;
        return random.Pick([.. quests.IsClaimed(QuestTypeEnum.quest_healing) ? gifts : gifts.Take(settings.VirtualCurrencyRewardsCountBeforeMemoryGame)]);
    }

    private bool Lacks(RandomRewardedVideoRewardSO gift) =>
        !wallet.CheckIfPlayerHasRequiredResource(gift.ResourceType, economy.GetLevelScaleValue(gift.RewardAmount));
}
