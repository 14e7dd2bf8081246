namespace Quenvell.Game;

/// <summary>Celebrates a star that begins to shine while the player is in space, and tells what it makes.</summary>
public sealed class StarNews(StarMediator stars, StarOutlook outlook, SpaceMediator space, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private const int MostProducts = 4;

    public void Initialize() => signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.StarBuild || stars.GetDataFromSave(signal.GUID) is not { } star || !IsNear(star)) return;
        signalBus.Fire(new TriumphSignal(
            "A STAR IS BORN", $"{stars.GetStarName(star.NameIndex)} shines", $"Now it makes {ResourceTexts.NamesOf(outlook.FindGifts(star), MostProducts)}")
        {
            ComesBeforeLessons = true,
        });
    }

    private bool IsNear(StarData star) =>
        space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.GalaxySector || space.GetCurrentSolarSystem() == star.StarUID;
}
