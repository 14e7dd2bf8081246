/*
 * Shows the measured values of one isotope and pays its reward. Open stores the isotope, its
 * details and the matching resource, which the claim methods use later when the base class calls
 * them. RowsOf picks and formats the values that the base class lists.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>The window of an isotope, with all measured values.</summary>
public sealed class IsotopeElementDetailWindow : TableDetailWindow, IOpenedBy<IsotopeElementDetailsWindowSignal>
{
    [Service] private readonly ResourcesDetailsSO _catalogue = null!;

    private IsotopeDetailsSO _details = null!;
    private IsotopeTypeEnum _isotope;
    private ResourceTypeEnum _resource;

    protected override AdRequesterEnum Requester => AdRequesterEnum.IsotopeReward;

    protected override bool CanClaim => Tables.PlayerCanClaimIsotope(_isotope);

    public void Open(IsotopeElementDetailsWindowSignal signal)
    {
        // These three fields are set before Show, since Show asks CanClaim about the isotope and a
        // later claim pays from the other two.
        _isotope = signal.IsotopeType;
        _details = signal.Element;
        _resource = PhysicsTableUtils.ParseIsotopeTypeToResourceType($"{_isotope}");
        // Matches the enum name of the symbol with the symbol text of the isotope. Without a match
        // the element is null and the title starts with the hyphen. The number in the title is the
        // sum of both chart positions, so 2 and 1 give 3.
        var element = _catalogue.Resources.Values.FirstOrDefault(details => details.ElementSymbol.ToString() == _details.Symbol);
        Show(Assets.GetIcon(_resource), $"{element?.FullName}-{_details.PositionX + _details.PositionY}", RowsOf(_details));
        ShowReward(_resource, _details.ResourceValue);
    }

    private static List<(string Name, string Value)> RowsOf(IsotopeDetailsSO details)
    {
        (string Name, string Value, string More)[] rows =
        [
            ("Jπ", details.Jp, ""), ("Half Life", details.HalfLife, details.UnitHalfLife),
            ("Abundance", details.Abundance, ""), ("Mass Excess (keV)", details.MassExcess, details.UncertaintyMassExcess),
            ("Bind/A (keV)", details.Binding, details.UncertaintyBinding), ("Atomic Mass (μAMU)", details.AtomicMass, details.UncertaintyAtomicMass),
            ("Qa (keV)", details.Qa, details.UncertaintyQa), ("Qbm (keV)", details.Qbm, details.UncertaintyQbm),
            ("Qec (keV)", details.Qec, details.UncertaintyQec), ("Sn (keV)", details.Sn, details.UncertaintySn),
            ("Sp (keV)", details.Sp, details.UncertaintySp), ("Decay 1", details.Decay1, details.Decay1Percentage),
            ("Decay 2", details.Decay2, details.Decay2Percentage), ("Decay 3", details.Decay3, details.Decay3Percentage),
        ];
        // A row is dropped when its value is empty, even if it has an uncertainty or unit. The
        // number of rows left decides their height in Show.
        return [.. rows.Where(static row => row.Value.Length > 0).Select(static row => (row.Name, FormatUncertainty(row.Value, row.More)))];
    }

    protected override void Pay(int times)
    {
        SignalBus.Fire(new ClaimIsotopeRewardsSignal { IsotopeType = _isotope });
        // Adds the whole amount, unlike the boson window, where the claim signal already covers
        // one payment. A value of 10 and times 2 add 20.
        SignalBus.Fire(ResourceSignal.Add(_resource, times * _details.ResourceValue));
    }

    protected override void TellTable() => SignalBus.Fire(new IsotopeClaimSignal { IsotopeType = _isotope });

    protected override void TellTableToClaimAll(Widget origin) => SignalBus.Fire(new IsotopeClaimAllSignal { EmitterRect = origin });

    /// <summary>If both texts are numbers, the second is the uncertainty. Otherwise it is a unit or a share.</summary>
    private static string FormatUncertainty(string value, string uncertainty)
    {
        var culture = CultureInfo.InvariantCulture;
        // Both texts must parse: "12.5" and "0.03" give "12.5 ± 3e-002", while "5730" and "y" give
        // "5730 y". An empty second text fails to parse, and TrimEnd then removes the space left
        // after the value.
        return double.TryParse(value, culture, out var number) && double.TryParse(uncertainty, culture, out var range)
            ? string.Create(culture, $"{number} ± {range:e0}")
            : $"{value} {uncertainty}".TrimEnd();
    }
}
