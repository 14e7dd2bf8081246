/*
 * Fills the detail window for one particle and claims the reward of its category. Open stores the
 * category, from which the claim check, the reward and its value are all derived, then hands the
 * rows and the reward to the base class. On a claim the base calls Pay and then TellTable.
 */
namespace Quenvell.Game;

/// <summary>The window of a particle. Its reward is that of the whole group.</summary>
public sealed class BosonElementDetailWindow : TableDetailWindow, IOpenedBy<BosonElementDetailsWindowSignal>
{
    private BosonCategoryEnum _bosonCategory;

    protected override AdRequesterEnum Requester => AdRequesterEnum.BosonReward;

    protected override bool CanClaim => Tables.PlayerCanClaimBosonGroup(_bosonCategory);

    private ResourceTypeEnum Reward => BosonUtils.GetResourceTypeByBoson(_bosonCategory);

    private int RewardValue => Tables.GetResourceValueByBoson(_bosonCategory);

    public void Open(BosonElementDetailsWindowSignal signal)
    {
        var boson = signal.Element;
        // Must be set before Show, which reads CanClaim for this category to lay out the window.
        _bosonCategory = boson.Category;
        Show(
            new ParticleTile(boson.Symbol, TableColours.Of(boson.Category)), boson.Name,
            [("Mass", boson.Mass), ("Charge", boson.Charge), ("Spin", boson.Spin)]);
        ShowReward(Reward, RewardValue);
    }

    /// <summary><see cref="PhysicsTableManager"/> pays the reward once. After a video it is paid once more here.</summary>
    protected override void Pay(int times)
    {
        SignalBus.Fire(new ClaimBosonRewardsSignal { BosonType = _bosonCategory });
        if (times > 1)
        {
            // With a value of 50 and times 2 this adds (2 - 1) * 50 = 50, since the signal above
            // already covers the first payment.
            SignalBus.Fire(ResourceSignal.Add(Reward, (times - 1) * RewardValue));
        }
    }

    protected override void TellTable() => SignalBus.Fire(new BosonClaimSignal { BosonCategory = _bosonCategory });

    protected override void TellTableToClaimAll(Widget origin) => SignalBus.Fire(new BosonClaimAllSignal { EmitterRect = origin });
}
