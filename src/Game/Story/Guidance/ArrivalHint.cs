namespace Quenvell.Game;

/// <summary>
/// Shows players what to do at the goal that they have reached. The window of a planet or of a star core opens. Elsewhere, the button for it shines on the
/// billboard there, or the whole billboard if it has several buttons and none has a flag. If there is nothing to press, a note asks them to stay.
/// </summary>
public sealed class ArrivalHint(
    GuidedWay way, OpenBillboards billboards, GoldenRing ring, WayToPlanet toPlanet, SolarSystemController systems, SupernovaRemnants remnants,
    PlayerFreedom freedom, SignalBus signalBus)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>Returns null if the player still has to fly to their goal, or has none.</summary>
    /// <param name="note">The widget beside which a note appears.</param>
    public Action? Find(Widget note) => way is { Goal: { } goal, IsReached: true } ? () => Show(goal, note) : null;

    private static Panel? FindButton(Widget billboard)
    {
        var buttons = LitElement.FindChoices(billboard).FindAll(static button => button.ActiveInTree);
        if (buttons is [var only]) return only;
        return buttons.Find(static button => button.GetInChildren<NextStepMark>() is { Object.Active: true }) ?? billboard as Panel;
    }

    private void Show(in WayGoal goal, Widget note)
    {
        if (freedom.IsUnled && goal.Planet is { CurrentPlanetState: not PlanetStateEnum.Build } planet)
        {
            toPlanet.Visit(planet);
            return;
        }

        if (freedom.IsUnled && goal.Star is { } core && core == systems.ShownStar && remnants.AwaitsChoice(core))
        {
            signalBus.Fire(new SupernovaRemnantWindowSignal { UID = core.StarUID });
            return;
        }

        if (!goal.IsGathered && billboards.FindAbout(goal.Place, Near) is { } billboard && FindButton(billboard) is { } button)
        {
            ring.Play(button);
            return;
        }

        way.Ask(); // The player may have drifted away from the middle.
        signalBus.Fire(new NoteSignal("Stay here for a moment", note));
    }
}
