namespace Quenvell.Tests;

/// <summary>
/// Presses the quest button again and again, and otherwise only what it leads to: what the keys press at the goal, the first thing in a window that can be
/// bought or claimed, and what a lesson highlights.
/// </summary>
internal sealed class InsistentPlayer
{
    private const double SecondsBetweenPresses = 2.5;

    private double _next;
    private (string State, string Card)? _pressed;
    private WindowTypeEnum _tried;

    /// <summary>What the quest button showed at each press that changed nothing.</summary>
    public List<string> VainPresses { get; } = [];

    /// <summary>Called in each tick.</summary>
    public void Watch(PlayView view)
    {
        var now = view.Get<GameTime>().Elapsed;
        if (!view.Get<TutorialManager>().IsTutorialDone(TutorialTypeEnum.WelcomeTutorial)) return;
        if (view.Get<CameraModel>().InvokeFlightGoal() is not null) _next = now + SecondsBetweenPresses;
        if (now < _next) return;
        _next = now + SecondsBetweenPresses;
        if (_pressed is var (state, card) && state == StateOf(view)) VainPresses.Add($"{card} at {now:0} s");
        _pressed = null;
        var window = view.Get<WindowsModel>().Top;
        if ((FindLit(view) ?? (window is null ? null : Choose(view, window))) is { } button)
        {
            button.Click();
            return;
        }

        if (view.Get<GuidedWay>().IsReached && view.Get<MainButton>().Now is { } atHand)
        {
            atHand.Click();
            return;
        }

        if (view.FindPressable("QuestButton") is not Button quest) return;
        _pressed = (StateOf(view), $"{quest.Find<Label>("TitleText").Text}: {quest.Find<Label>("NoteText").Text}");
        quest.Click();
    }

    private static Button? FindLit(PlayView view) =>
        view.Get<HighlightModel>().Target is { } target ? LitElement.FindChoices(target).Find(view.CanPress) : null;

    private static string StateOf(PlayView view) =>
        $"{view.Pilot:0} {view.Load} {string.Join(' ', view.Report().Wallet)} "
        + $"{view.Get<WindowsModel>().Stack.Count} {view.Get<TutorialManager>().CurrentTutorial}";

    private static bool IsOffer(Button button) => button.Get<PriceButton>() is not null || button.GetInParents<ChoiceCard>() is not null
        || button.GetInParents<Goal>() is { State: GoalStateEnum.Ready };

    /// <summary>Returns an offer of the window, and after that the button that closes it.</summary>
    private Button? Choose(PlayView view, Window window)
    {
        var offer = _tried == window.WindowType ? null : LitElement.FindChoices(window.Object).Find(button => IsOffer(button) && view.CanPress(button));
        _tried = offer is null ? default : window.WindowType;
        return offer ?? window.Object.GetInChildren<CloseWindowButton>()?.Object as Button;
    }
}
