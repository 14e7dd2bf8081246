/*
 * Numbers the epochs from 1 in order, so that code can step through them by adding one.
 */
namespace Quenvell.Data;

public enum GameProgressLayerTypeEnum
{
    None = 0,
    Quark = 1,
    Nucleon = 2,
    Atom = 3,
    DarkAges = 4,
    StarFormation = 5,
    GalaxyFormation = 6,
    Reionization = 7,
    IntroCamera = 10,
}
