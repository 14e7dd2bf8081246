namespace Quenvell.Game;

/// <summary>
/// Does the next step at the goal that the player has reached: opens the window there, gathers what lies around a star, or presses the button on the billboard.
/// If there is nothing to press, a note asks the player to stay.
/// </summary>
public sealed class ArrivalHint(
    GuidedWay way, OpenBillboards billboards, WayToPlanet toPlanet, SpaceMediator space, SupernovaRemnants remnants, StarExplosionParticles dust,
    StardustFlight toDust, ShortStay stay, PlayerFreedom freedom, SignalBus signalBus)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>
    /// Returns the next step, and the text of the button that it presses, so that the player knows before what they pay. The text may be empty. Returns null if
    /// the player still has to fly to their goal, or has none.
    /// </summary>
    /// <param name="note">The widget beside which a note appears.</param>
    public (string Text, Action Begin)? Find(Widget note)
    {
        if (way is not { Goal: { } goal, IsReached: true }) return null;
        var button = goal.IsGathered || billboards.FindAbout(goal.Place, Near) is not { } billboard ? null : FindButton(billboard);
        return (button is null || goal is not { Planet: null, Star: null } ? "" : TextOf(button), () => Begin(goal, button, note));
    }

    /// <summary>
    /// Returns the button that the player's mission needs, or else the first one, which is the most important. Buttons that every field has are no next step.
    /// </summary>
    private static Button? FindButton(Widget billboard)
    {
        var buttons = LitElement.FindChoices(billboard).FindAll(CanPress);
        return buttons.Find(static button => button.GetInChildren<NextStepMark>() is { Object.Active: true })
            ?? buttons.Find(static button => button.GetInParents<FieldActions>() is null);
    }

    private static bool CanPress(Button button) => button is { ActiveInTree: true, IsInteractable: true };

    private static string TextOf(Button button) => button.Get<PriceButton>()?.Tell() ?? (button.Find("Text") as Label)?.Text ?? "";

    private void Begin(in WayGoal goal, Button? button, Widget note)
    {
        if (freedom.IsUnled && goal.Planet is { CurrentPlanetState: not PlanetStateEnum.Build } planet)
        {
            toPlanet.Visit(planet);
            return;
        }

        if (freedom.IsUnled && goal.Star is { } core && core == space.ShownStar && remnants.AwaitsChoice(core))
        {
            signalBus.Fire(new SupernovaRemnantWindowSignal { UID = core.StarUID });
            return;
        }

        if (freedom.IsUnled && goal.Star is not null && dust.FindNearest() is { } particle)
        {
            toDust.Begin(particle);
            return;
        }

        if (button is not null && CanPress(button))
        {
            button.Click();
            return;
        }

        stay.Begin(goal.Place, note);
    }
}
