namespace Quenvell.Game;

/// <summary>
/// Does the next step at the goal that the player has reached: opens the window there, gathers what lies around a star, or presses the button on the billboard.
/// Buttons that take something only shine, because the player decides what to pay, and so do all during a celebration, since a lesson about them may follow.
/// If there is nothing to press, a note asks the player to stay.
/// </summary>
public sealed class ArrivalHint(
    GuidedWay way, OpenBillboards billboards, GoldenRing ring, WayToPlanet toPlanet, SpaceMediator space, SupernovaRemnants remnants,
    StarExplosionParticles dust, StardustFlight toDust, PlayerFreedom freedom, Limelight limelight, SignalBus signalBus)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>Returns null if the player still has to fly to their goal, or has none.</summary>
    /// <param name="note">The widget beside which a note appears.</param>
    public Action? Find(Widget note) => way is { Goal: { } goal, IsReached: true } ? () => Show(goal, note) : null;

    /// <summary>
    /// Returns the button that the player's mission needs, or else the first one, which is the most important. Buttons that every field has are no next step.
    /// </summary>
    private static Button? FindButton(Widget billboard)
    {
        var buttons = LitElement.FindChoices(billboard).FindAll(static button => button.ActiveInTree);
        return buttons.Find(static button => button.GetInChildren<NextStepMark>() is { Object.Active: true })
            ?? buttons.Find(static button => button.GetInParents<FieldActions>() is null);
    }

    private static bool TakesPayment(Button button) => button.Get<PriceButton>() is not null || button.Get<PaymentMark>() is not null;

    private void Show(in WayGoal goal, Widget note)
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

        if (!goal.IsGathered && billboards.FindAbout(goal.Place, Near) is { } billboard && FindButton(billboard) is { } button)
        {
            if (limelight.IsFree && button.IsInteractable && !TakesPayment(button)) button.Click();
            else ring.Play(button);
            return;
        }

        way.Ask(); // The player may have drifted away from the middle.
        signalBus.Fire(new NoteSignal("Stay here for a moment", note));
    }
}
