namespace Quenvell.Game;

/// <summary>
/// Celebrates a star that begins to shine while the player is in space, and tells what it makes. The player first sees the new light in peace.
/// </summary>
public sealed class StarNews(
    StarMediator stars, StarOutlook outlook, SpaceMediator space, Limelight limelight, Waits waits, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private const int MostProducts = 4;

    private const float SecondsOfFirstLight = 3;

    public void Initialize() => signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.StarBuild || stars.GetDataFromSave(signal.GUID) is not { } star || !space.IsShown(star)) return;
        waits.Start(HoldCards);
        signalBus.Fire(new TriumphSignal(
            "A STAR IS BORN", $"{stars.GetStarName(star.NameIndex)} shines", $"Now it makes {ResourceTexts.NamesOf(outlook.FindGifts(star), MostProducts)}")
        {
            ComesBeforeLessons = true,
        });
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
