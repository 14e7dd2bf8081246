namespace Quenvell.UI;

/// <summary>Decides whether the player needs the signpost to find their goal.</summary>
internal sealed class SignpostNeed(
    GuidedWay way, PlayerFreedom freedom, OpenBillboards billboards, PlacedLabels labels, HudParts hud, WayButtons buttons, JourneyReminder reminder,
    WayToPlanet journey, StarNames stars)
{
    /// <summary>Distance on the canvas at which the player counts as being at the goal.</summary>
    private const float Nearness = 110;

    /// <summary>Replaces <see cref="Nearness"/> while a billboard for something else is open.</summary>
    private const float NearnessBesideOthers = 50;

    /// <summary>Up to this distance the player reads the sign and the quest button together. In units of the canvas.</summary>
    private const float BesideButton = 150;

    /// <summary>How far a billboard stands to the side of its subject, as a fraction of the camera's height.</summary>
    private const float BillboardShift = 0.09f;

    /// <summary>
    /// Notes whether the player is at the goal. Returns false if they are, if they know the way, and while they are taken to another planet.
    /// </summary>
    public bool Check(in WayGoal goal, in CameraView view)
    {
        var knowsWay = IsTold(goal, view);
        way.IsReached = IsNamed(goal, view) || IsBeside(goal, view);
        return !way.IsReached && !knowsWay && freedom.CanGo && (journey.Goal is not { } planet || planet == goal.Planet);
    }

    /// <summary>Whether the quest button says the same right beside the sign.</summary>
    public bool IsRepeated(string text, in Box sign, in CameraView view) =>
        text == way.Told.Title && sign.Inset(-BesideButton * Canvas.ScaleFor(view.Screen)).Meets(way.Told.Place);

    /// <summary>Whether the sign would hide something that the player reads.</summary>
    public bool IsCovered(in Box sign) => labels.IsAnyOver(sign) || billboards.IsAnyOver(sign);

    /// <summary>Whether a label says everything about the goal, or the player has read the sign over the button that takes them there.</summary>
    private bool IsTold(in WayGoal goal, in CameraView view) =>
        (goal.Leave is not null && buttons.Lit is not null && !reminder.IsDue(goal))
        || (goal.IsInSight(view) && (stars.Goal == goal.Place
            || (labels.FindTelling(goal.Place) is { } label && WayAround.IsInside(hud.FreeArea, label.ScreenBox))));

    /// <summary>Whether a billboard describes the goal.</summary>
    private bool IsNamed(in WayGoal goal, in CameraView view) =>
        goal.IsShown && (goal.IsInSight(view) || goal.NextLayer is not null) && billboards.IsAnyAbout(goal.Place, BillboardShift * view.Position.Y);

    private bool IsBeside(in WayGoal goal, in CameraView view)
    {
        var pilot = SignPlaces.MiddleOf(view) + PlayerCharacterMovementSystem.FromCameraCenter.Flat();
        var nearness = billboards.AreAnyOpen ? NearnessBesideOthers : Nearness;
        return goal.IsInSight(view) && Vector2.Distance(SignPlaces.OnCanvas(goal.Place, view), SignPlaces.OnCanvas(pilot, view)) < nearness;
    }
}
