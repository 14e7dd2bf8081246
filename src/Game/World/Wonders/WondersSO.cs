namespace Quenvell.Data;

/// <summary>The wonders of each layer.</summary>
public sealed class WondersSO : IConfigurationAsset
{
    /// <summary>Radius of a wonder's top, as a share of its size.</summary>
    private const float Top = 0.75f;

    public Dictionary<LayerTypeEnum, List<WonderSO>> Layers { get; set; } = [];

    /// <summary>Names as shown to the player, for wonders without a name of their own.</summary>
    public Dictionary<WonderKindEnum, string> Names { get; set; } = [];

    /// <summary>What the player learns about them.</summary>
    public Dictionary<WonderKindEnum, string> Facts { get; set; } = [];

    /// <summary>Returns what is special about the wonder at this place, or about its kind.</summary>
    public (string Name, string Fact) Describe(WonderKindEnum kind, Vector3 place) =>
        Layers.Values.SelectMany(static wonders => wonders).FirstOrDefault(wonder => wonder.Place == place) is { Name.Length: > 0 } own
            ? (own.Name, own.Fact)
            : (Names[kind], Facts[kind]);

    /// <summary>Returns each wonder with a name of its own, and each kind once, with an empty name.</summary>
    /// <param name="areBelowGround">Whether to return those below the ground or those in space.</param>
    public IEnumerable<(WonderKindEnum Kind, string Name)> FindAll(bool areBelowGround) =>
        Facts.Keys.Where(kind => AreBelowGround(kind) == areBelowGround).Select(static kind => (kind, ""))
            .Concat(Layers.Where(layer => layer.Key != LayerTypeEnum.Space == areBelowGround).SelectMany(static layer => layer.Value)
                .Where(static wonder => wonder.Name.Length > 0).Select(static wonder => (wonder.Kind, wonder.Name)));

    /// <summary>Whether wonders of this kind are below the ground. The others are in space.</summary>
    public bool AreBelowGround(WonderKindEnum kind) =>
        Layers.Any(layer => layer.Key != LayerTypeEnum.Space && layer.Value.Exists(wonder => wonder.Kind == kind));

    /// <summary>Whether a wonder reaches up to the ground at this place, which makes objects there hard to see.</summary>
    public bool AreBehind(LayerTypeEnum layer, Vector3 place)
    {
        if (!Layers.TryGetValue(layer, out var wonders)) return false;
        foreach (var wonder in wonders)
        {
            if (Vector3.Distance(wonder.Place.Flat(), place) < Top * wonder.Size) return true;
        }

        return false;
    }
}

public sealed class WonderSO : IConfigurationAsset
{
    public WonderKindEnum Kind { get; set; }

    /// <summary>Its own name. Empty if it has that of its kind.</summary>
    public string Name { get; set; } = "";

    /// <summary>What the player learns about it, if it has its own name.</summary>
    public string Fact { get; set; } = "";

    /// <summary>Whether the wonder only shines once the player has seen all those before it in the list. Until then it isn't there.</summary>
    public bool IsFar { get; set; }

    /// <summary>Middle of the wonder. Y must be low enough for the whole wonder to be below the ground.</summary>
    public Vector3 Place { get; set; }

    /// <summary>Distance from the middle to the edge.</summary>
    public float Size { get; set; } = 40;

    /// <summary>Colour as #RRGGBB.</summary>
    public string Colour { get; set; } = "#FFFFFF";

    /// <summary>Colour of the wonder's lights as #RRGGBB.</summary>
    public string LightColour { get; set; } = "#FFFFFF";
}
