using System.Text.RegularExpressions;

namespace Quenvell.Game;

/// <summary>The names of resources, which are the same in all windows.</summary>
public static partial class ResourceTexts
{
    private static readonly Dictionary<ResourceTypeEnum, string> Names = Enum.GetValues<ResourceTypeEnum>().ToDictionary(static resource => resource, Spell);

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number { get; }

    /// <summary>Name such as "Star Core", "Carbon-12" or "H₂S", for labels with markup.</summary>
    public static string NameOf(ResourceTypeEnum resource) => Names.GetValueOrDefault(resource, "");

    /// <summary>The name beside a number, such as "1 Quark" or "100 Quarks". Substances such as hydrogen have no plural.</summary>
    public static string NameOf(ResourceTypeEnum resource, double amount) => Math.Abs(amount) == 1
        ? resource == ResourceTypeEnum.Skipits ? "Skipit" : NameOf(resource)
        : IsCounted(resource) ? NameOf(resource) + "s" : NameOf(resource);

    /// <summary>List such as "Carbon, Oxygen and Nitrogen", or "Carbon and 2 more" if at most two parts are allowed.</summary>
    public static string NamesOf(IEnumerable<ResourceTypeEnum> resources, int mostParts = int.MaxValue) =>
        StringUtils.ToEnumeration([.. resources.Select(static resource => NameOf(resource))], mostParts);

    /// <summary>Text such as "1.2k Quarks".</summary>
    public static string Tell(ResourceTypeEnum resource, double amount) => $"{NumberUtils.ToShortScale(amount)} {NameOf(resource, amount)}";

    /// <summary>Text such as "500 Hydrogen, 150 Helium".</summary>
    public static string Tell(IEnumerable<KeyValuePair<ResourceTypeEnum, int>> amounts) =>
        string.Join(", ", amounts.Where(static amount => amount.Value > 0).Select(static amount => Tell(amount.Key, amount.Value)));

    /// <inheritdoc cref="Tell(IEnumerable{KeyValuePair{ResourceTypeEnum, int}})"/>
    public static string Tell(IEnumerable<KeyValuePair<ResourceTypeEnum, double>> amounts) =>
        string.Join(", ", amounts.Select(static amount => Tell(amount.Key, amount.Value)));

    /// <summary>What the resource is used for, such as "for Nucleons". Empty if there are several uses.</summary>
    public static string TellPurpose(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.Quark => "for Nucleons",
        ResourceTypeEnum.Electron => "for atoms",
        _ => "",
    };

    /// <summary>The name of a place where the player gets resources, as on its label.</summary>
    public static string NameOf(ResourceDetailPlaceEnum place) => place switch
    {
        ResourceDetailPlaceEnum.MoleculeLab => "DirizoZud",
        ResourceDetailPlaceEnum.ParticleCollider => "Particle collider",
        ResourceDetailPlaceEnum.ExplosionStarPopulationIII => "Explosion of a Population III star",
        ResourceDetailPlaceEnum.ExplosionStarPopulationII => "Explosion of a Population II star",
        >= ResourceDetailPlaceEnum.AquaterraPrime and <= ResourceDetailPlaceEnum.GlacialisTerminus =>
            "Planet " + StringUtils.ToReadableFormatWithSpaces($"{place}"),
        _ => StringUtils.ToReadableFormatWithSpaces($"{place}"),
    };

    private static string Spell(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.SchrodingerCapsuleBlueprint => "Schrodinger Capsule",
        ResourceTypeEnum.Boost2 or ResourceTypeEnum.Boost4 or ResourceTypeEnum.Boost10 => Number.Replace($"{resource}", " ×$0"),
        >= ResourceTypeEnum.H2S and <= ResourceTypeEnum.SeO2 => Number.Replace($"{resource}", "<sub>$0</sub>"),
        _ => Number.Replace(StringUtils.ToReadableFormatWithSpaces($"{resource}"), "-$0"),
    };

    private static bool IsCounted(ResourceTypeEnum resource) => resource is
        ResourceTypeEnum.Photon or ResourceTypeEnum.Quark or ResourceTypeEnum.Nucleon or ResourceTypeEnum.Electron or ResourceTypeEnum.Tachyon
        or ResourceTypeEnum.StarCore or ResourceTypeEnum.SchrodingerCapsuleBlueprint;
}
