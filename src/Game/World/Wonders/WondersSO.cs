namespace Quenvell.Data;

/// <summary>The sights in the deep below each layer.</summary>
public sealed class WondersSO : IConfigurationAsset
{
    public Dictionary<LayerTypeEnum, List<WonderSO>> Layers { get; set; } = [];
}

/// <summary>A sight that exists once.</summary>
public sealed class WonderSO : IConfigurationAsset
{
    public WonderKindEnum Kind { get; set; }

    /// <summary>Its middle. Below 0 is below the ground, and all of it must be.</summary>
    public Vector3 Place { get; set; }

    /// <summary>From its middle to its end.</summary>
    public float Size { get; set; } = 40;

    /// <summary>As #RRGGBB.</summary>
    public string Colour { get; set; } = "#FFFFFF";

    /// <summary>Of its lights.</summary>
    public string LightColour { get; set; } = "#FFFFFF";
}
