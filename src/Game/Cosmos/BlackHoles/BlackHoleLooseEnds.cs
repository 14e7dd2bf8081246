/*
 * Describes one loose end, whose count compares the fully grown black holes with the areas of the
 * first sector. FindNext picks the black hole that the texts speak of, and they are worked out
 * from the save whenever they are asked for.
 */
namespace Quenvell.Game;

internal sealed class BlackHoleLooseEnds(BlackHoleMediator blackHoles, BlackHoleUpgrades growth, GalaxySectorController sector) : ILooseEndSource
{
    private const string Name = "Grow far black holes";

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        new(
            GameManagerSavableFlagKeysEnum.WasPaidForBlackHoles, Name, TellNext, "The whole galaxy works for you.", "galaxy",
            () => (blackHoles.GetDataFromSave().Count(growth.IsGrown), sector.GetAreas(GalaxySectorData.FirstUID).Count))
        {
            FindErrand = static () => new Errand(MissionTypeEnum.CreateStarburstRegion, Name),
            FindPicture = static () => new Promise(PromiseKindEnum.BlackHole, "", ""),
            TellStep = () => FindNext() is { } next && next.Progress < growth.StarsNeeded ? $"{next.Progress} of {growth.StarsNeeded} stars have ended" : "",
        },
    ];

    /// <summary>
    /// Returns null when no unfinished black hole exists, since MaxBy gives null for an empty
    /// sequence of objects.
    /// </summary>
    private BlackHoleData? FindNext() => blackHoles.GetDataFromSave().Where(hole => !growth.IsGrown(hole)).MaxBy(static hole => hole.Progress);

    private string TellNext()
    {
        const string Outcome = "Then its whole region works for you.";
        if (FindNext() is not { } next) return $"Where a region's core has ended, one can be born. {Outcome}";
        if (growth.CanGrow(next)) return $"The next one can grow: fly there and press Upgrade. {Outcome}";
        // CanGrow has already failed, so enough stars here means that the price is missing. A
        // locked black hole fails HasEnoughStars and gets the star count instead.
        return growth.HasEnoughStars(next)
            ? $"Enough stars have ended for the next one. {growth.TellNext(next)}"
            : $"The next one has seen {next.Progress} of {growth.StarsNeeded} stars end. {Outcome}";
    }
}
