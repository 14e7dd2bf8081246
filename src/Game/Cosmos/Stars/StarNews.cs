namespace Quenvell.Game;

/// <summary>
/// Celebrates a star that begins to shine before the player's eyes, and tells what it makes. The player first sees the new light in peace. A star out of sight
/// only gets a note with a way there. Also celebrates what the player makes of a core.
/// </summary>
public sealed class StarNews(
    StarMediator stars, StarOutlook outlook, SupernovaRemnants remnants, SpaceMediator space, WayToPlanet way, PlayerFreedom freedom, Limelight limelight,
    UIManager ui, Stage stage, Waits waits, SignalBus signalBus, Lifetime lifetime)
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
        if (stage.Main?.View.Sees(star.StarPosition, 0) is false)
        {
            waits.Start(() => TellOfFarLight(star));
            return;
        }

        waits.Start(HoldCards);
        signalBus.Fire(new TriumphSignal(
            "A STAR IS BORN", $"{stars.GetStarName(star.NameIndex)} shines", $"It will leave {ResourceTexts.NamesOf(outlook.FindGifts(star), MostProducts)}")
        {
            ComesBeforeLessons = true,
            IsPast = () => star.CurrentStarState > StarStateEnum.Life, // The player can skip its life.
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

    private async Task TellOfFarLight(StarData star)
    {
        await waits.Until(() => freedom.CanGo, lifetime);
        if (ui.GetUIReference(UITypeEnum.QuestButton) is Widget button)
            signalBus.Fire(new NoteSignal($"{stars.GetStarName(star.NameIndex)} begins to shine", button, () => way.Take(star), IsNews: true));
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
