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
        _bosonCategory = boson.Category;
        var group = Tables.BosonConfiguration.Resources.Values.Where(other => other.Category == boson.Category).Select(static other => other.Symbol);
        List<(string Name, string Value)> rows =
            [("Mass", boson.Mass), ("Charge", boson.Charge), ("Spin", boson.Spin), ("Its group", string.Join("   ", group))];
        if (boson.Resource != ResourceTypeEnum.None)
        {
            var owned = Wallet.ReturnResourceValue(boson.Resource);
            rows.Add(("You have", $"{NumberUtils.ToShortScale(owned)} {ResourceTexts.NameOf(boson.Resource, owned)}"));
        }

        Show(new ParticleTile(boson.Symbol, TableColours.Of(boson.Category)), boson.Name, NameOf(boson.Category), rows);
        Introduce(boson.About);
        ShowReward(Reward, RewardValue);
    }

    /// <summary><see cref="PhysicsTableManager"/> pays the reward once. After a video it is paid once more here.</summary>
    protected override void Pay(int times)
    {
        SignalBus.Fire(new ClaimBosonRewardsSignal { BosonType = _bosonCategory });
        if (times > 1)
        {
            SignalBus.Fire(ResourceSignal.Add(Reward, (times - 1) * RewardValue));
        }
    }

    protected override void TellTable() => SignalBus.Fire(new BosonClaimSignal { BosonCategory = _bosonCategory });

    protected override void TellTableToClaimAll(Widget origin) => SignalBus.Fire(new BosonClaimAllSignal { EmitterRect = origin });

    private static string NameOf(BosonCategoryEnum category) => category switch
    {
        BosonCategoryEnum.GaugeBoson => "Gauge boson",
        BosonCategoryEnum.ScalarBoson => "Scalar boson",
        _ => category.ToString(),
    };
}
