/*
 * Identifies single particles, as keys of their configuration and tiles. None marks that no
 * particle was tapped.
 */
namespace Quenvell.Data;

public enum BosonTypeEnum
{
    None = 0,
    Up = 1,
    Charm = 2,
    Top = 3,
    Gluon = 4,
    Higgs = 5,
    Down = 6,
    Strange = 7,
    Bottom = 8,
    Photon = 9,
    Electron = 10,
    Muon = 11,
    Tau = 12,
    ZBoson = 13,
    ElectronNeutrino = 14,
    MuonNeutrino = 15,
    TauNeutrino = 16,
    WBoson = 17,
}
