using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class OfflineConversionsTest
{
    [Theory]
    [InlineData(10, 4, 100, 6, 4, None)]
    [InlineData(4, 10, 100, -6, 10, None)]
    [InlineData(4, 10, 2, -2, 6, Quark)]
    public void A_nucleon_is_made_of_a_quark(int quarks, int nucleons, double owned, int quarksLeft, int nucleonsMade, ResourceTypeEnum missing)
    {
        var income = new Dictionary<ResourceTypeEnum, int> { [Quark] = quarks, [Nucleon] = nucleons };
        Assert.Equal(missing, OfflineConversions.ConvertQuarks(income, owned));
        Assert.Equal((quarksLeft, nucleonsMade), (income[Quark], income[Nucleon]));
    }

    [Theory]
    [InlineData(30, 25, 15, 5, 100, 10, 5, 15, 5, None)]
    [InlineData(10, 5, 15, 5, 100, -10, -15, 15, 5, None)]
    [InlineData(10, 5, 15, 5, 3, 2, -3, 6, 2, Electron)]
    [InlineData(1, 1, 6, 2, 1, -1, -1, 2, 0, Electron)]
    public void An_atom_is_made_of_a_nucleon_and_an_electron(
        int nucleons, int electrons, int hydrogen, int helium, double owned, int nucleonsLeft, int electronsLeft, int hydrogenMade, int heliumMade,
        ResourceTypeEnum missing)
    {
        var income = new Dictionary<ResourceTypeEnum, int> { [Nucleon] = nucleons, [Electron] = electrons, [Hydrogen] = hydrogen, [Helium] = helium };
        Assert.Equal(missing, OfflineConversions.ConvertAtoms(income, owned, owned));
        Assert.Equal((nucleonsLeft, electronsLeft, hydrogenMade, heliumMade), (income[Nucleon], income[Electron], income[Hydrogen], income[Helium]));
    }
}
