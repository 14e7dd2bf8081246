namespace Quenvell.Models.Enums;

/// <summary>Saved flags that belong to no single feature. Older versions have used the numbers 6 to 18, so new flags begin at 19.</summary>
public enum GameManagerSavableFlagKeysEnum
{
    None = 0,
    WasOnQGPLayer = 1,
    WasOnAtomicLayer = 2,
    WasOnSolarLayer = 3,
    WasOnGalacticLevel = 4,
    WasSchrodingerOpen = 5,
}
