namespace Quenvell.Game;

/// <summary>
/// Shows players what to do at the goal that they have reached. The button for it shines on the billboard there, or the whole billboard if it has several
/// buttons. If there is nothing to press, a note asks them to stay.
/// </summary>
public sealed class ArrivalHint(GuidedWay way, OpenBillboards billboards, GoldenRing ring, TutorialsSO lessons, UIManager ui, SignalBus signalBus)
{
    /// <summary>Largest distance between the goal and the point that its billboard describes.</summary>
    private const float Near = 20;

    /// <summary>Returns null if the player still has to fly to their goal, or has none.</summary>
    /// <param name="mission">The mission that the player is led to, or None.</param>
    /// <param name="note">The widget beside which a note appears.</param>
    public Action? Find(MissionIDTypeEnum mission, Widget note) => way is { Goal: { } goal, IsReached: true } ? () => Show(goal, mission, note) : null;

    private void Show(in WayGoal goal, MissionIDTypeEnum mission, Widget note)
    {
        if (!goal.IsGathered && billboards.FindAbout(goal.Place, Near) is { } billboard && FindButton(billboard, mission) is { } button)
        {
            ring.Play(button);
            return;
        }

        way.Ask(); // The player may have drifted away from the middle.
        signalBus.Fire(new RefusalSignal("Stay here for a moment", note));
    }

    private Panel? FindButton(Widget billboard, MissionIDTypeEnum mission)
    {
        var buttons = LitElement.FindChoices(billboard).FindAll(static button => button.ActiveInTree);
        return buttons.Count > 1 ? FindTaught(buttons, mission) ?? billboard as Panel : buttons.FirstOrDefault();
    }

    /// <summary>Returns the button at which the lesson about the mission points.</summary>
    private Button? FindTaught(List<Button> buttons, MissionIDTypeEnum mission)
    {
        if (mission == MissionIDTypeEnum.None) return null;
        var taught = lessons.Tutorials.Values.Where(lesson => lesson.TaughtMission == mission)
            .SelectMany(static lesson => lesson.TutorialSteps).SelectMany(static step => step.UIElements).Select(ui.GetUIReference).ToList();
        return buttons.Find(button => taught.Contains(button));
    }
}
