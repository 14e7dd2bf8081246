namespace Quenvell.Game;

/// <summary>
/// Leads the player on at the goal that they have reached: opens the window there, or gathers what lies around a star. What the billboard offers, they press
/// themselves, and are only shown where. If there is nothing to press, a note asks them to stay.
/// </summary>
public sealed class ArrivalHint(
    GuidedWay way, OpenBillboards billboards, WayToPlanet toPlanet, SpaceMediator space, SupernovaRemnants remnants, StarExplosionParticles dust,
    StardustFlight toDust, ShortStay stay, PlayerFreedom freedom, SignalBus signalBus)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>
    /// Returns what a press on the quest button does, and the text of the button on the billboard that the player presses next. The text may be empty. Returns
    /// null if the player still has to fly to their goal, or has none.
    /// </summary>
    /// <param name="note">The widget beside which a note appears.</param>
    public (string Button, Action Begin)? Find(Widget note)
    {
        if (way is not { Goal: { } goal, IsReached: true }) return null;
        if (freedom.IsUnled && FindWork(goal) is { } work) return ("", work);
        var button = billboards.FindAbout(goal.Place, Near) is { } billboard ? FindButton(billboard, goal.IsGathered) : null;
        if (button?.Find("Text") is Label { Text: var text }) return (text, () => signalBus.Fire(new NoteSignal("Press here", button)));
        return ("", () => stay.Begin(goal.Place, note));
    }

    private Action? FindWork(in WayGoal goal)
    {
        if (goal.Planet is { CurrentPlanetState: not PlanetStateEnum.Build } planet) return () => toPlanet.Visit(planet);
        if (goal.Star is not { } star) return null;
        if (star == space.ShownStar && remnants.AwaitsChoice(star)) return () => signalBus.Fire(new SupernovaRemnantWindowSignal { UID = star.StarUID });
        return dust.FindNearest() is { } particle ? () => toDust.Begin(particle) : null;
    }

    /// <summary>
    /// Returns the button that the player's mission needs, or else the first one, which is the most important. Buttons that every field has are no next step.
    /// Where the player only gathers something, they need no other button than that of their mission.
    /// </summary>
    private static Button? FindButton(Widget billboard, bool isGathered)
    {
        var buttons = LitElement.FindChoices(billboard).FindAll(static button => button is { ActiveInTree: true, IsInteractable: true });
        return buttons.Find(static button => button.GetInChildren<NextStepMark>() is { Object.Active: true })
            ?? (isGathered ? null : buttons.Find(static button => button.GetInParents<FieldActions>() is null));
    }
}
