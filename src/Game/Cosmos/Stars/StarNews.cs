namespace Quenvell.Game;

/// <summary>
/// Celebrates a star that begins to shine while the player is in space, and tells what it makes. The player first sees the new light in peace. Also celebrates
/// what the player makes of its core.
/// </summary>
public sealed class StarNews(
    StarMediator stars, StarOutlook outlook, SupernovaRemnants remnants, SpaceMediator space, Limelight limelight, Waits waits, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable
{
    private const int MostProducts = 4;

    private const float SecondsOfFirstLight = 3;

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, lifetime);
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.StarBuild || stars.GetDataFromSave(signal.GUID) is not { } star || !space.IsShown(star)) return;
        waits.Start(HoldCards);
        signalBus.Fire(new TriumphSignal(
            "A STAR IS BORN", $"{stars.GetStarName(star.NameIndex)} shines", $"It will leave {ResourceTexts.NamesOf(outlook.FindGifts(star), MostProducts)}")
        {
            ComesBeforeLessons = true,
        });
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState != StarStateEnum.SupernovaRemnant
            || stars.GetDataFromSave(signal.GUID) is not { SupernovaRemnantType: not (StructureTypeEnum.None or StructureTypeEnum.BlackHole) } star)
        {
            return; // A black hole has a moment of its own.
        }

        signalBus.Fire(new TriumphSignal(
            StarTexts.Stage(star).ToUpperInvariant(), $"{stars.GetStarName(star.NameIndex)} lives on",
            $"Room for {remnants.GetOrbits(star.SupernovaRemnantType)} planets"));
    }

    /// <summary>Lets all cards wait, such as those of new elements and levels.</summary>
    private async Task HoldCards()
    {
        var light = lifetime.Part();
        limelight.Take(light);
        await waits.Seconds(SecondsOfFirstLight, light);
        light.End();
    }
}
