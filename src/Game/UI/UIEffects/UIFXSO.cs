namespace Quenvell.Data;

/// <summary>The settings of one kind of effect.</summary>
public sealed class UIFXSO : IConfigurationAsset
{
    /// <summary>Key of the content file with the effect.</summary>
    public string Template { get; set; } = "UIEffects/ResourceBurst.xml";

    /// <summary>The resource whose icon is used. None means the picture in the template.</summary>
    public ResourceTypeEnum Resource { get; set; }

    public UIFXDisplayLayerTypeEnum DisplayLayer { get; set; }

    /// <summary>Number of effects that are created in advance, and greatest number that is kept.</summary>
    public int PoolAmount { get; set; } = 2;
}
