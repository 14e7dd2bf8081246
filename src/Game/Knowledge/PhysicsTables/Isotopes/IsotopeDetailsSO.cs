namespace Quenvell.Data;

/// <summary>An isotope and its place in the chart. Its values are displayed as they are. Empty ones were never measured.</summary>
public sealed class IsotopeDetailsSO
{
    /// <summary>Amount of the isotope that is paid for its claim.</summary>
    public int ResourceValue { get; set; } = 100;

    /// <summary>Number of neutrons.</summary>
    public int PositionX { get; set; }

    /// <summary>Number of protons.</summary>
    public int PositionY { get; set; }

    public string Symbol { get; set; } = "";

    public string Jp { get; set; } = "";

    public string HalfLife { get; set; } = "";

    public string UnitHalfLife { get; set; } = "";

    /// <summary>Empty if unknown or if the isotope is stable.</summary>
    public string HalfLifeSeconds { get; set; } = "";

    public string Abundance { get; set; } = "";

    public string MassExcess { get; set; } = "";

    public string UncertaintyMassExcess { get; set; } = "";

    public string Binding { get; set; } = "";

    public string UncertaintyBinding { get; set; } = "";

    public string AtomicMass { get; set; } = "";

    public string UncertaintyAtomicMass { get; set; } = "";

    public string Qa { get; set; } = "";

    public string UncertaintyQa { get; set; } = "";

    public string Qbm { get; set; } = "";

    public string UncertaintyQbm { get; set; } = "";

    public string Qec { get; set; } = "";

    public string UncertaintyQec { get; set; } = "";

    public string Sn { get; set; } = "";

    public string UncertaintySn { get; set; } = "";

    public string Sp { get; set; } = "";

    public string UncertaintySp { get; set; } = "";

    public string Decay1 { get; set; } = "";

    public string Decay1Percentage { get; set; } = "";

    public string Decay2 { get; set; } = "";

    public string Decay2Percentage { get; set; } = "";

    public string Decay3 { get; set; } = "";

    public string Decay3Percentage { get; set; } = "";
}
