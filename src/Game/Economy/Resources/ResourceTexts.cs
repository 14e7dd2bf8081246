using System.Text.RegularExpressions;

namespace Quenvell.Game;

/// <summary>What a resource is called, in all windows alike.</summary>
public static partial class ResourceTexts
{
    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number { get; }

    /// <summary>"Star Core", "Carbon-12" or "H₂S", for labels with markup.</summary>
    public static string NameOf(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.SchrodingerCapsuleBlueprint => "Schrodinger Capsule",
        ResourceTypeEnum.Boost2 or ResourceTypeEnum.Boost4 or ResourceTypeEnum.Boost10 => Number.Replace($"{resource}", " ×$0"),
        >= ResourceTypeEnum.H2S and <= ResourceTypeEnum.SeO2 => Number.Replace($"{resource}", "<sub>$0</sub>"),
        _ => Number.Replace(StringUtils.ToReadableFormatWithSpaces($"{resource}"), "-$0"),
    };

    /// <summary>The name beside a number: "1 Quark", but "100 Quarks". Nobody counts hydrogen.</summary>
    public static string NameOf(ResourceTypeEnum resource, double amount) =>
        Math.Abs(amount) != 1 && IsCounted(resource) ? NameOf(resource) + "s" : NameOf(resource);

    /// <summary>"1.2k Quarks".</summary>
    public static string Tell(ResourceTypeEnum resource, double amount) => $"{NumberUtils.ToShortScale(amount)} {NameOf(resource, amount)}";

    /// <summary>What all that is used of it becomes: "for Nucleons". Nothing where it serves several ends.</summary>
    public static string TellPurpose(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.Quark => "for Nucleons",
        ResourceTypeEnum.Electron => "for atoms",
        _ => "",
    };

    /// <summary>A place where one comes by resources, as the player reads it on its label.</summary>
    public static string NameOf(ResourceDetailPlaceEnum place) => place switch
    {
        ResourceDetailPlaceEnum.MoleculeLab => "DirizoZud",
        ResourceDetailPlaceEnum.ParticleCollider => "Hadron collider",
        ResourceDetailPlaceEnum.ExplosionStarPopulationIII => "Explosion of a Population III star",
        ResourceDetailPlaceEnum.ExplosionStarPopulationII => "Explosion of a Population II star",
        >= ResourceDetailPlaceEnum.AquaterraPrime and <= ResourceDetailPlaceEnum.GlacialisTerminus =>
            "Planet " + StringUtils.ToReadableFormatWithSpaces($"{place}"),
        _ => StringUtils.ToReadableFormatWithSpaces($"{place}"),
    };

    private static bool IsCounted(ResourceTypeEnum resource) => resource is
        ResourceTypeEnum.Photon or ResourceTypeEnum.Quark or ResourceTypeEnum.Nucleon or ResourceTypeEnum.Electron or ResourceTypeEnum.Tachyon
        or ResourceTypeEnum.StarCore or ResourceTypeEnum.SchrodingerCapsuleBlueprint;
}
