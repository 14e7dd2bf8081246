namespace Quenvell.Play;

/// <summary>Follows the running lesson: flies to its arrow, presses what is highlighted, and continues the dialogue.</summary>
internal sealed class LearnStep(double seconds, bool mayLeave) : IPlayStep
{
    private const int TicksOfPress = 15;

    private int _left = (int)(seconds * GameTime.TicksPerSecond);
    private int _rest;
    private bool _isPressing;

    public bool IsDone(Playthrough play)
    {
        var isOver = !play.View.Get<TutorialManager>().IsTutorialStarted;
        play.Steer(isOver || Goal(play.View) is not { } goal ? Vector2.Zero : play.View.StickTowards(goal));
        if (isOver)
        {
            LetGo(play);
            return true;
        }

        if (_left-- <= 0) return mayLeave ? true : throw new PlayException($"{play.View.Get<TutorialManager>().CurrentTutorial} is not over");
        if (_rest-- > 0) return false;
        _rest = TicksOfPress;
        if (_isPressing) LetGo(play); // What to press next is only known after this.
        else if (ToPress(play.View) is { } widget) Press(play, widget);
        return false;
    }

    private void Press(Playthrough play, Widget widget)
    {
        play.Point(InputEventKind.PointerDown, widget.ScreenBox.Centre);
        _isPressing = true;
    }

    /// <summary>Holding the mouse button would prevent steering.</summary>
    private void LetGo(Playthrough play)
    {
        if (_isPressing) play.Point(InputEventKind.PointerUp, play.Pointer);
        _isPressing = false;
    }

    private static Widget? ToPress(PlayView view) =>
        FirstChoice(view, view.Get<HighlightModel>().Target) ?? view.Get<HighlightModel>().Target ?? view.FindPressable("BackgroundPanel");

    /// <summary>In a highlighted list, the first entry that can be pressed is chosen.</summary>
    private static Button? FirstChoice(PlayView view, SceneObject? lit) => lit is null ? null : LitElement.FindChoices(lit).Find(view.CanPress);

    private static Vector3? Goal(PlayView view)
    {
        var world = view.Get<World>();
        if (PlaceOf<ReachPointComponentData>(world) is { } point) return point;

        // With a full storage the player must unload before gathering the particle of the lesson.
        if (PlaceOf<TutorialParticleComponentData>(world) is { } particle) return view.Number("free storage") > 0 ? particle : view.Singularity;
        return view.Get<Canvases>().Shown.FirstOrDefault(static canvas => canvas.Name == "TutorialArrow")?.WorldPosition;
    }

    private static Vector3? PlaceOf<T>(World world) where T : struct =>
        world.Query<T, Transform>().First() is var found && found != Entity.None ? world.Get<Transform>(found).Position : null;
}
