namespace Quenvell.Data;

/// <summary>One kind of burst over the interface.</summary>
public sealed class UIFXSO : IConfigurationAsset
{
    /// <summary>The content file of its burst.</summary>
    public string Template { get; set; } = "UIEffects/ResourceBurst.xml";

    /// <summary>The resource whose icon flies, if it is not the template's own picture.</summary>
    public ResourceTypeEnum Resource { get; set; }

    /// <summary>Whether it is drawn over open windows or under them.</summary>
    public UIFXDisplayLayerTypeEnum DisplayLayer { get; set; }

    /// <summary>How many are made in advance, and the most that are kept.</summary>
    public int PoolAmount { get; set; } = 2;
}
