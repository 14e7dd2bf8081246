/*
 * Shows the catalogue's figures for one element and pays its table reward. Open stores the
 * resource type, and Details looks the entry up from it whenever it is needed, both for display
 * and for payment. The base class decides when Pay and the two table signals are sent.
 */
namespace Quenvell.Game;

public sealed class MendeleevElementDetailWindow : TableDetailWindow, IOpenedBy<MendeleevElementDetailsWindowSignal>
{
    private ResourceTypeEnum _resourceType;

    protected override AdRequesterEnum Requester => AdRequesterEnum.MendeleevReward;

    protected override bool CanClaim => Tables.PlayerCanClaimResource(_resourceType);

    /// <summary>
    /// Needs a resource type that the wallet has details for. The result is used without a null
    /// check, so Open has to store the type first.
    /// </summary>
    private ResourceDetailsSO Details => Wallet.GetResourceDetails(_resourceType)!;

    public void Open(MendeleevElementDetailsWindowSignal signal)
    {
        _resourceType = signal.ResourceType;
        var details = Details;
        (string Name, string Value)[] rows =
        [
            ("Atomic mass", details.AtomicMass), ("Standard state", details.StandardState), ("Electron configuration", details.ElectronConfiguration),
            ("Oxidation states", details.OxidationStates), ("Electronegativity", details.Electronegativity), ("Atomic radius", details.AtomicRadius),
            ("Ionization energy", details.IonizationEnergy), ("Electron affinity", details.ElectronAffinity), ("Melting point", details.MeltingPoint),
            ("Boiling point", details.BoilingPoint), ("Density", details.Density), ("Discovered", details.YearDiscovered),
        ];
        // Unknown figures are removed before Show, because it divides the space by the number of
        // rows. The group name appears as an extra line that the other two detail windows leave
        // empty.
        Show(Assets.GetIcon(_resourceType), details.FullName, [.. rows.Where(static row => IsKnown(row.Value))], details.ElementGroupName);
        ShowReward(_resourceType, details.ResourceTableRewardValue);
    }

    protected override void Pay(int times)
    {
        SignalBus.Fire(new ClaimResourceRewardsSignal { ResourceType = _resourceType });
        // The full amount is added here: a reward of 5 gives 5 for a plain claim and 10 after a
        // video.
        SignalBus.Fire(ResourceSignal.Add(_resourceType, times * Details.ResourceTableRewardValue));
    }

    protected override void TellTable() => SignalBus.Fire(new MendeleevClaimSignal { ResourceType = _resourceType });

    protected override void TellTableToClaimAll(Widget origin) => SignalBus.Fire(new MendeleevClaimAllSignal { EmitterRect = origin });

    /// <summary>The catalogue can leave a value out, or say "todo".</summary>
    private static bool IsKnown(string figure) => figure is not ("" or "todo");
}
