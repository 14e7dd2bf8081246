/*
 * Labels that GameEntityComponentData carries and the proximity signal passes on unchanged, so
 * that a receiver can tell what kind of object the player met.
 */
namespace Quenvell.Game;

/// <summary>The kinds of object that notice the player nearby.</summary>
public enum GameEntityTypeEnum
{
    None = 0,
    Entropy = 1,
    Equations = 2,
    SimplifiedSolarSystem = 3,
    GravityField = 4,
    MagneticField = 5,
    PlayableArea = 6,
    SimplifiedGalaxy = 7,
    PreBuildSimplifiedSolarSystem = 8,
    InitialSingularity = 9,
    PickupEquipmentItem = 10,
    HealingStructure = 11,
    Star = 12,
    /// <summary>
    /// 13 is unassigned: numbers are explicit, so a member's position doesn't determine its value.
    /// </summary>
    StarCore = 14,
    SimplifiedBlackHole = 15,
    StarburstRegion = 16,
    MemoryGame = 17,
    HadronCollider = 18,
    StarburstRegionCenter = 19,
    SimplifiedWhiteDwarf = 20,
    SimplifiedNeutronStar = 21,
    Planet = 22,
    PlanetSlot = 23,
    SimplifiedBlackHoleBillboardDiegeticDetection = 24,
    StarburstRegionBillboardDiegeticDetection = 25,
    MixerStructure = 26,
    ResearchStationStructure = 27,
}
