namespace Quenvell.Game;

/// <summary>Shows the next step at the goal that the player has reached: a button on the card there, which they press themselves.</summary>
public sealed class ArrivalHint(
    GuidedWay way, NextWork work, OpenBillboards billboards, StarExplosionParticles dust, GatheringFlight gathering,
    SiteApproach approach, GuidedFlight flight, UIManager ui, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>
    /// Returns what a press on the quest button does at the goal, and the text of the button to which it points. Without such a button the text is empty, and
    /// the press gathers what lies around a star, or asks the player to stay or to land. Returns null if they still have to fly to their goal, have none, or
    /// can only wait for something that comes by itself.
    /// </summary>
    public (string Button, Action Begin)? Find()
    {
        if (way is not { Goal: { } goal, IsReached: true }) return null;
        if (goal.Star is not null && dust.FindNearest() is { } particle) return ("", () => gathering.Begin(particle));
        if (approach.IsOptional(goal)) return ("", flight.Follow);
        return billboards.FindAbout(goal.Place, Near) is { } card && FindButton(card) is { } button
            ? (button.Find<Label>("Text").Text, () => signalBus.Fire(new NoteSignal("Press here", button)))
            : work.FindWait() is null ? ("", () => waits.Start(() => Stay(goal.Place)))
            : null;
    }

    /// <summary>Returns the button that Space presses on the card.</summary>
    private static Button? FindButton(Widget card) => card.GetAllInChildren<PressedByKeys>()
        .Where(static keys => keys is { IsOff: false, Widget: { ActiveInTree: true, IsInteractable: true } }).MaxBy(static keys => keys.Turn)?.Widget;

    /// <summary>Takes the player back to the middle of their goal, or on to the next one if they have just got everything here.</summary>
    private async Task Stay(Vector3 place)
    {
        way.Ask();
        await waits.NextTick(lifetime);
        if (way.LeadsTo(place)) signalBus.Fire(new NoteSignal("Stay here for a moment", (Widget)ui.GetUIReference(UITypeEnum.QuestButton)!));
    }
}
