using System.Text.RegularExpressions;

namespace Quenvell.Game;

/// <summary>The names of resources, which are the same in all windows.</summary>
public static partial class ResourceTexts
{
    private static readonly Dictionary<ResourceTypeEnum, string> Names = Enum.GetValues<ResourceTypeEnum>().ToDictionary(static resource => resource, Spell);

    private static readonly Dictionary<ResourceTypeEnum, string> NamesInText =
        Names.ToDictionary(static name => name.Key, static name => IsProper(name.Key) ? name.Value : name.Value.ToLowerInvariant());

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number { get; }

    /// <summary>Name such as "Star core", "Carbon-12" or "H₂S", for labels with markup.</summary>
    public static string NameOf(ResourceTypeEnum resource) => Names.GetValueOrDefault(resource, "");

    /// <summary>
    /// The name within a sentence, such as "1 quark" or "more quarks", for which any number above 1 will do. Substances such as hydrogen have no plural.
    /// </summary>
    public static string NameOf(ResourceTypeEnum resource, double amount)
    {
        var name = NamesInText.GetValueOrDefault(resource, "");
        if (Math.Abs(amount) == 1) return resource == ResourceTypeEnum.Skipits ? "Skipit" : name;
        return IsCounted(resource) ? name + "s" : name;
    }

    /// <summary>The name at the beginning of a text, such as "Quarks". Plural unless the amount is 1.</summary>
    public static string TitleOf(ResourceTypeEnum resource, double amount = 2) => StringUtils.Capitalize(NameOf(resource, amount));

    /// <summary>Text such as "1.2k quarks".</summary>
    public static string Tell(ResourceTypeEnum resource, double amount) => $"{NumberUtils.ToShortScale(amount)} {NameOf(resource, amount)}";

    private static string Spell(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.StarCore => "Star core",
        ResourceTypeEnum.SchrodingerCapsuleBlueprint => "Schrodinger Capsule",
        ResourceTypeEnum.Boost2 or ResourceTypeEnum.Boost4 or ResourceTypeEnum.Boost10 => Number.Replace($"{resource}", " ×$0"),
        >= ResourceTypeEnum.H2S and <= ResourceTypeEnum.SeO2 => Number.Replace($"{resource}", "<sub>$0</sub>"),
        _ => Number.Replace(StringUtils.ToReadableFormatWithSpaces($"{resource}"), "-$0"),
    };

    /// <summary>Formulas and the names of things that exist only in this game are always written in the same way.</summary>
    private static bool IsProper(ResourceTypeEnum resource) => resource is ResourceTypeEnum.Skipits or ResourceTypeEnum.SchrodingerCapsuleBlueprint
        or (>= ResourceTypeEnum.Boost2 and <= ResourceTypeEnum.Boost10) or (>= ResourceTypeEnum.H2S and <= ResourceTypeEnum.SeO2);

    private static bool IsCounted(ResourceTypeEnum resource) => resource is
        ResourceTypeEnum.Photon or ResourceTypeEnum.Quark or ResourceTypeEnum.Nucleon or ResourceTypeEnum.Electron or ResourceTypeEnum.Tachyon
        or ResourceTypeEnum.StarCore or ResourceTypeEnum.SchrodingerCapsuleBlueprint;
}
