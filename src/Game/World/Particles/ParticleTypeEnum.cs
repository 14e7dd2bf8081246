namespace Quenvell.Game;

/// <summary>The kinds of particle that drift over the tiles.</summary>
public enum ParticleTypeEnum
{
    None = 0,
    DarkEnergy = 1,
    QuarkRed = 4,
    QuarkGreen = 5,
    QuarkBlue = 6,
    Nucleon = 7,
    Photon = 8,
    Proton = 9,
    Neutron = 10,
    Electron = 11,
    Hydrogen = 12,
    Helium = 13,
    HydrogenGas = 14,
    Lithium = 15,
    Tachyon = 16,
    Carbon = 17,
    Oxygen = 18,
    Nitrogen = 19,
    Silicon = 20,
    Iron = 21,
    Sulfur = 22,
    Nickel = 23,
    Aluminium = 24,
    Carbon12 = 25,
    Bromine = 26,
}
