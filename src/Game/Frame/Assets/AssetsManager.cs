using System.Globalization;

namespace Quenvell.Game;

/// <summary>Finds the icons of resources and other pictures.</summary>
public sealed class AssetsManager(AssetsSO assets, ResourceIcons icons, ResourcesMediator wallet, ILogger<AssetsManager> logger)
{
    private static readonly NamedSprite Unknown = new("question");

    private readonly Dictionary<ResourceTypeEnum, Sprite> _sprites = [];
    private readonly Dictionary<AssetTypeEnum, Sprite> _pictures = [];

    /// <summary>Returns the same sprite at each call. A resource without an icon gets a question mark.</summary>
    public Sprite GetIcon(ResourceTypeEnum resource)
    {
        if (!_sprites.TryGetValue(resource, out var sprite)) _sprites[resource] = sprite = Make(resource);
        return sprite;
    }

    /// <summary>
    /// Returns the icon of the resource with the same name, if there is one. A missing picture is logged once and replaced by a question mark.
    /// </summary>
    public Sprite GetAsset(AssetTypeEnum asset)
    {
        if (!_pictures.TryGetValue(asset, out var sprite)) _pictures[asset] = sprite = Find(asset);
        return sprite;
    }

    /// <summary>The colours of the element's family.</summary>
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

    /// <summary>
    /// Makes the tile of an element or isotope. An isotope is named after its element, followed by its mass number. Returns null for anything else.
    /// </summary>
    private ElementTile? MakeTile(ResourceTypeEnum resource)
    {
        var name = resource.ToString();
        var element = name.TrimEnd("0123456789".ToCharArray());
        var isIsotope = element.Length < name.Length;
        if (!Enum.TryParse<ResourceTypeEnum>(element, out var root) || wallet.GetResourceDetails(root) is not { AtomicNumber.Length: > 0 } details)
            return null;
        var number = int.Parse(isIsotope ? name[element.Length..] : details.AtomicNumber, CultureInfo.InvariantCulture);
        return new ElementTile(details.ElementSymbol.ToString(), number, GetGroupColours(details), isIsotope);
    }

    /// <summary>The first atom is the middle of the molecule. It is drawn last, over the atoms around it.</summary>
    private BallSprite Molecule(string[] atoms)
    {
        var outer = atoms.Length - 1;
        var radius = outer > 2 ? 0.28f : 0.36f;
        var balls = Enumerable.Range(0, outer).Select(i =>
        {
            var angle = MathF.PI * (outer > 2 ? 0.25f + 2f * i / outer : 0.15f + 0.7f * i);
            return new SpriteBall(0.62f * MathF.Cos(angle), 0.62f * MathF.Sin(angle), radius, AtomColour(atoms[i + 1]));
        });
        return new BallSprite([.. balls, new SpriteBall(outer == 1 ? -0.2f : 0, outer == 2 ? -0.14f : 0, 0.5f, AtomColour(atoms[0]))]);
    }

    private Colour AtomColour(string symbol) => Colour.Parse(icons.AtomColours[symbol], CultureInfo.InvariantCulture);

    private static Gradient Colours(string text) => Gradient.Parse(text, CultureInfo.InvariantCulture);
}
