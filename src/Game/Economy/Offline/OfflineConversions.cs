using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Calculates what the products of gluon fields were made of during an absence: first of what other gravitons gathered meanwhile, then of what the wallet
/// holds. What neither could supply was not made. A negative amount is taken from the wallet.
/// </summary>
internal static class OfflineConversions
{
    /// <summary>Each nucleon takes a quark.</summary>
    public static void ConvertQuarks(Dictionary<ResourceTypeEnum, int> income, double ownedQuarks)
    {
        var (quarks, nucleons) = (Enter(income, Quark), Enter(income, Nucleon));
        if (nucleons < quarks)
        {
            income[Quark] = quarks - nucleons;
            return;
        }

        var bought = Math.Min(int.CreateSaturating(ownedQuarks), nucleons - quarks);
        income[Quark] = -bought;
        income[Nucleon] = quarks + bought;
    }

    /// <summary>Each atom takes a nucleon and an electron. If there are too few, three of four atoms become hydrogen.</summary>
    public static void ConvertAtoms(Dictionary<ResourceTypeEnum, int> income, double ownedNucleons, double ownedElectrons)
    {
        var (nucleons, electrons) = (Enter(income, Nucleon), Enter(income, Electron));
        var atoms = Enter(income, Hydrogen) + Enter(income, Helium);
        var made = (int)Math.Min(atoms, Math.Min(nucleons + ownedNucleons, electrons + ownedElectrons));
        if (made < atoms)
        {
            income[Hydrogen] = (int)MathF.Round(3 * made * 0.25f);
            income[Helium] = (int)MathF.Round(made * 0.25f);
        }

        income[Nucleon] = nucleons - made;
        income[Electron] = electrons - made;
    }

    private static int Enter(Dictionary<ResourceTypeEnum, int> income, ResourceTypeEnum resource)
    {
        income.TryAdd(resource, 0);
        return income[resource];
    }
}
