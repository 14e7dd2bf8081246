using System.Globalization;

namespace Quenvell.Game;

/// <summary>The icons of all resources, and pictures by kind.</summary>
public sealed class AssetsManager(AssetsSO assets, ResourceIcons icons, ResourcesMediator resources, ILogger<AssetsManager> logger)
{
    private static readonly NamedSprite Unknown = new("question");

    private readonly Dictionary<ResourceTypeEnum, Sprite> _sprites = [];
    private readonly Dictionary<AssetTypeEnum, Sprite> _pictures = [];

    /// <summary>The same sprite at each call; a question mark for what has no icon.</summary>
    public Sprite GetIcon(ResourceTypeEnum resource)
    {
        if (!_sprites.TryGetValue(resource, out var sprite)) _sprites[resource] = sprite = Make(resource);
        return sprite;
    }

    /// <summary>What bears the name of a resource is its icon. A kind without a picture is told once and shows a question mark.</summary>
    public Sprite GetAsset(AssetTypeEnum asset)
    {
        if (!_pictures.TryGetValue(asset, out var sprite)) _pictures[asset] = sprite = Find(asset);
        return sprite;
    }

    /// <summary>Those of an element's family.</summary>
    public Gradient GetGroupColours(ResourceDetailsSO element) => Colours(icons.GroupColours[element.ElementGroupName]);

    private Sprite Find(AssetTypeEnum asset)
    {
        if (Enum.TryParse<ResourceTypeEnum>(asset.ToString(), out var resource)) return GetIcon(resource);
        if (assets.Assets.TryGetValue(asset, out var name)) return new NamedSprite(name);
        logger.LogWarning("There is no picture of {Asset}.", asset);
        return Unknown;
    }

    private Sprite Make(ResourceTypeEnum resource)
    {
        if (icons.Names.TryGetValue(resource, out var name)) return new NamedSprite(name);
        if (icons.Pills.TryGetValue(resource, out var text)) return new PillSprite(text, Colours(icons.PillColours[resource]));
        if (icons.Atoms.TryGetValue(resource, out var atoms)) return Molecule(atoms.Split(' '));
        return MakeTile(resource) is { } tile ? tile : Unknown;
    }

    /// <summary>Isotopes are named after their element and carry their mass number.</summary>
    private ElementTile? MakeTile(ResourceTypeEnum resource)
    {
        var name = resource.ToString();
        var element = name.TrimEnd("0123456789".ToCharArray());
        var isIsotope = element.Length < name.Length;
        if (!Enum.TryParse<ResourceTypeEnum>(element, out var root) || resources.GetResourceDetails(root) is not { AtomicNumber.Length: > 0 } details)
            return null;
        var number = int.Parse(isIsotope ? name[element.Length..] : details.AtomicNumber, CultureInfo.InvariantCulture);
        return new ElementTile(details.ElementSymbol.ToString(), number, GetGroupColours(details), isIsotope);
    }

    /// <summary>The outer atoms stand around the first one, drawn before it.</summary>
    private BallSprite Molecule(string[] atoms)
    {
        var outer = atoms.Length - 1;
        var radius = outer > 2 ? 0.28f : 0.36f;
        var balls = Enumerable.Range(0, outer).Select(i =>
        {
            var angle = MathF.PI * (outer == 1 ? 0.15f : outer == 2 ? 0.15f + 0.7f * i : 0.25f + 2f * i / outer);
            return new SpriteBall(0.62f * MathF.Cos(angle), 0.62f * MathF.Sin(angle), radius, AtomColour(atoms[i + 1]));
        });
        return new BallSprite([.. balls, new SpriteBall(outer == 1 ? -0.2f : 0, outer == 2 ? -0.14f : 0, 0.5f, AtomColour(atoms[0]))]);
    }

    private Colour AtomColour(string symbol) => Colour.Parse(icons.AtomColours[symbol], CultureInfo.InvariantCulture);

    private static Gradient Colours(string text) => Gradient.Parse(text, CultureInfo.InvariantCulture);
}
