namespace Quenvell.Data;

/// <summary>The save files. The name of a member is the name of its file.</summary>
public enum SaveFileEnum
{
    None = 0,
    Default = 1,
    Player = 2,
    Structures = 3,
    HotSpots = 4,
    DailyRewards = 5,
    Space = 6,
    DailyTask = 7,
    Quests = 8,
    Expeditions = 9,
    Storage = 10,
    PlayableArea = 11,
    PlayerEquipment = 12,
    Tutorials = 13,
    LockedFeatures = 14,
    Mailbox = 15,
    BlackHole = 16,
    Audio = 17,
    LevelPass = 18,
    MemoryGame = 19,
    Blueprints = 20,
    HadronCollider = 21,
    StarburstRegions = 22,
    Planets = 23,
    Stars = 24,
    Mixer = 25,
    Civilization = 26,
    ResearchStation = 27,
}
