namespace Quenvell.Data;

public sealed class ResourceDetailsSO : IConfigurationAsset
{
    public string FullName { get; set; } = "";

    /// <summary>Decides where the resource is listed, and how it is discovered and boosted.</summary>
    public ResourceGroupTypeEnum ResourceGroupType { get; set; }

    public ElementTypeEnum ElementSymbol { get; set; }

    /// <summary>Shown as written here, like the chemical facts that follow.</summary>
    public string AtomicMass { get; set; } = "";

    public string StandardState { get; set; } = "";

    public string ElectronConfiguration { get; set; } = "";

    public string OxidationStates { get; set; } = "";

    public string Electronegativity { get; set; } = "";

    public string AtomicRadius { get; set; } = "";

    public string IonizationEnergy { get; set; } = "";

    public string ElectronAffinity { get; set; } = "";

    public string MeltingPoint { get; set; } = "";

    public string BoilingPoint { get; set; } = "";

    public string Density { get; set; } = "";

    public string YearDiscovered { get; set; } = "";

    public string AtomicNumber { get; set; } = "";

    public string ElementGroupName { get; set; } = "";

    /// <summary>The reward for claiming the resource's entry in the table.</summary>
    public int ResourceTableRewardValue { get; set; } = 100;

    /// <summary>Scales the amount that a rewarded video gives. 0 means that there is no such offer.</summary>
    public float AddResourceScaler { get; set; } = 1;
}
