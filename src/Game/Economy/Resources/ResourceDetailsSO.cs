namespace Quenvell.Data;

/// <summary>What there is to know about a resource.</summary>
public sealed class ResourceDetailsSO : IConfigurationAsset
{
    /// <summary>The name that the player reads.</summary>
    public string FullName { get; set; } = "";

    /// <summary>What the guide says about it.</summary>
    public string Description { get; set; } = "";

    /// <summary>The layer it belongs to.</summary>
    public LayerTypeEnum LayerType { get; set; }

    /// <summary>Decides where it is listed, discovered and boosted.</summary>
    public ResourceGroupTypeEnum ResourceGroupType { get; set; }

    /// <summary>Its place in the periodic table.</summary>
    public ElementTypeEnum ElementSymbol { get; set; }

    /// <summary>Shown as it stands, like all of its chemistry.</summary>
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

    /// <summary>Paid when its entry in the table is claimed.</summary>
    public int ResourceTableRewardValue { get; set; } = 100;

    /// <summary>How much a rewarded video gives; 0 offers none.</summary>
    public float AddResourceScaler { get; set; } = 1;
}
