using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class OfflineConversionsTest
{
    [Theory]
    [InlineData(10, 4, 100, 6, 4)]
    [InlineData(4, 10, 100, -6, 10)]
    [InlineData(4, 10, 2, -2, 6)]
    public void A_nucleon_is_made_of_a_quark(int quarks, int nucleons, double owned, int quarksLeft, int nucleonsMade)
    {
        var income = new Dictionary<ResourceTypeEnum, int> { [Quark] = quarks, [Nucleon] = nucleons };
        OfflineConversions.ConvertQuarks(income, owned);
        Assert.Equal((quarksLeft, nucleonsMade), (income[Quark], income[Nucleon]));
    }

    [Theory]
    [InlineData(30, 25, 15, 5, 100, 10, 5, 15, 5)]
    [InlineData(10, 5, 15, 5, 100, -10, -15, 15, 5)]
    [InlineData(10, 5, 15, 5, 3, 2, -3, 6, 2)]
    [InlineData(1, 1, 6, 2, 1, -1, -1, 2, 0)]
    public void An_atom_is_made_of_a_nucleon_and_an_electron(
        int nucleons, int electrons, int hydrogen, int helium, double owned, int nucleonsLeft, int electronsLeft, int hydrogenMade, int heliumMade)
    {
        var income = new Dictionary<ResourceTypeEnum, int> { [Nucleon] = nucleons, [Electron] = electrons, [Hydrogen] = hydrogen, [Helium] = helium };
        OfflineConversions.ConvertAtoms(income, owned, owned);
        Assert.Equal((nucleonsLeft, electronsLeft, hydrogenMade, heliumMade), (income[Nucleon], income[Electron], income[Hydrogen], income[Helium]));
    }
}
