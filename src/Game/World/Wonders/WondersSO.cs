namespace Quenvell.Data;

/// <summary>The sights in the deep below each layer.</summary>
public sealed class WondersSO : IConfigurationAsset
{
    /// <summary>How far the top of a sight reaches, as a share of its size.</summary>
    private const float Top = 0.75f;

    public Dictionary<LayerTypeEnum, List<WonderSO>> Layers { get; set; } = [];

    /// <summary>What the player reads of those on the quantum layers.</summary>
    public Dictionary<WonderKindEnum, string> Names { get; set; } = [];

    /// <summary>One of them comes up to the glass at this place, so that what lies there is hard to make out.</summary>
    public bool AreBehind(LayerTypeEnum layer, Vector3 place)
    {
        if (!Layers.TryGetValue(layer, out var wonders)) return false;
        foreach (var wonder in wonders)
        {
            if (Vector3.Distance(wonder.Place with { Y = 0 }, place) < Top * wonder.Size) return true;
        }

        return false;
    }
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
