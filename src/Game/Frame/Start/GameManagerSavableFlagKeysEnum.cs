namespace Quenvell.Models.Enums;

/// <summary>Saved flags that belong to no single feature.</summary>
public enum GameManagerSavableFlagKeysEnum
{
    None = 0,
    WasOnQGPLayer = 1,
    WasOnAtomicLayer = 2,
    WasOnSolarLayer = 3,
    WasOnGalacticLevel = 4,
    WasSchrodingerOpen = 5,

    /// <summary>The story is complete, but the player has not yet seen the whole ending.</summary>
    IsEndingDue = 6,

    /// <summary>Each "WasPaidFor" flag belongs to a goal that remains after the story. The flag is set when its reward is paid.</summary>
    WasPaidForPeoples = 7,
    WasPaidForBlueprints = 8,
    WasPaidForBlackHoles = 9,
    WasPaidForSuit = 10,

    /// <summary>The welcome lesson is nearly complete, but the universe has not been lit yet.</summary>
    IsFirstLightDue = 11,

    WasPaidForMetropolises = 12,
    WasPaidForIsotopes = 13,
    WasPaidForMemory = 14,
    WasPaidForUniverse = 15,
    WasPaidForTowns = 16,

    /// <summary>The player is in another layer than the first one, or was there when the game was closed.</summary>
    IsFarFromHome = 17,

    /// <summary>The player has been told that the game always begins in the first layer.</summary>
    KnowsHome = 18,
}
