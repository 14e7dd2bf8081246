namespace Quenvell.Models.Enums;

/// <summary>Flags about the whole game that are saved.</summary>
public enum GameManagerSavableFlagKeysEnum
{
    None = 0,
    WasOnQGPLayer = 1,
    WasOnAtomicLayer = 2,
    WasOnSolarLayer = 3,
    WasOnGalacticLevel = 4,
    WasSchrodingerOpen = 5,

    /// <summary>The story is over, and its last words were not heard out.</summary>
    IsEndingDue = 6,

    /// <summary>What was paid for the loose ends of the story.</summary>
    WasPaidForPeoples = 7,
    WasPaidForBlueprints = 8,
    WasPaidForBlackHoles = 9,
    WasPaidForSuit = 10,

    /// <summary>The welcome is nearly over, and the universe was not switched on yet.</summary>
    IsFirstLightDue = 11,

    /// <summary>One more of the loose ends.</summary>
    WasPaidForMetropolises = 12,
    WasPaidForIsotopes = 13,
}
