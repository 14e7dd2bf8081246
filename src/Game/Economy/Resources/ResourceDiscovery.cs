using System.Text.RegularExpressions;

namespace Quenvell.Game;

/// <summary>Tells the collection tables what comes into the wallet, and remembers which resources were discovered.</summary>
public sealed partial class ResourceDiscovery(SignalBus signalBus, ResourcesDetailsSO catalogue)
{
    private static readonly Dictionary<ResourceTypeEnum, IsotopeTypeEnum> Isotopes = FindIsotopes();

    /// <summary>The tables are told of particles and isotopes each time, and of everything else only once.</summary>
    public void Discover(ResourceTypeEnum resource, List<ResourceTypeEnum> discovered)
    {
        if (resource == ResourceTypeEnum.Electron) signalBus.Fire(new UnlockBosonSignal { BosonType = BosonTypeEnum.Electron });
        if (resource == ResourceTypeEnum.Quark) signalBus.Fire(new UnlockBosonSignal { BosonType = BosonTypeEnum.Charm });
        switch (catalogue.Resources.GetValueOrDefault(resource)?.ResourceGroupType)
        {
            case ResourceGroupTypeEnum.Isotopes:
                if (IsotopeOf(resource) is { } isotope) signalBus.Fire(new UnlockIsotopeSignal { IsotopeType = isotope });
                break;
            case ResourceGroupTypeEnum.Hadrons or ResourceGroupTypeEnum.Elements or ResourceGroupTypeEnum.Compounds when !discovered.Contains(resource):
                discovered.Add(resource);
                signalBus.Fire(new UnlockResourceSignal { ResourceType = resource });
                break;
        }
    }

    /// <summary>Returns the entry of an isotope in its table: "Carbon12" is "Carbon_12" there. Null for other resources.</summary>
    public static IsotopeTypeEnum? IsotopeOf(ResourceTypeEnum resource) => Isotopes.TryGetValue(resource, out var isotope) ? isotope : null;

    private static Dictionary<ResourceTypeEnum, IsotopeTypeEnum> FindIsotopes()
    {
        var isotopes = Enum.GetNames<IsotopeTypeEnum>().Zip(Enum.GetValues<IsotopeTypeEnum>()).ToDictionary();
        return Enum.GetValues<ResourceTypeEnum>().Distinct()
            .Select(resource => (Resource: resource, Name: MassNumber().Replace($"{resource}", "_")))
            .Where(named => isotopes.ContainsKey(named.Name))
            .ToDictionary(static named => named.Resource, named => isotopes[named.Name]);
    }

    [GeneratedRegex("(?<=[a-zA-Z])(?=[0-9])")]
    private static partial Regex MassNumber();
}
