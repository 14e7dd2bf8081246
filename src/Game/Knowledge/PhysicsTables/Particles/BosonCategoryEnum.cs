/*
 * Groups by which particles are claimed; Lepton pays electrons, the others quarks.
 */
namespace Quenvell.Data;

public enum BosonCategoryEnum
{
    None = 0,
    Quark = 1,
    Lepton = 2,
    GaugeBoson = 3,
    ScalarBoson = 4,
}
