namespace Quenvell.Game;

/// <summary>How a feature joins the lessons, in its installer.</summary>
public static class TutorialBindings
{
    /// <summary>What a step with this action does: it fires a signal of the feature.</summary>
    public static void TutorialAction<TSignal>(this Bindings bind, TutorialStepCustomActionTypeEnum action, Func<TSignal> signal) =>
        bind.TutorialAction(action, _ => signal());

    /// <inheritdoc cref="TutorialAction{TSignal}(Bindings, TutorialStepCustomActionTypeEnum, Func{TSignal})"/>
    public static void TutorialAction<TSignal>(this Bindings bind, TutorialStepCustomActionTypeEnum action, Func<TutorialStepSO, TSignal> signal) =>
        bind.Given<TutorialSignalAction>(new TutorialSignalAction<TSignal>(action, signal));

    /// <summary>What a step does where a signal is not enough.</summary>
    public static void TutorialAction<TAction>(this Bindings bind) where TAction : class, ITutorialAction => bind.SingleAs<TAction, ITutorialAction>();

    /// <summary>A button that lessons explain only to who has not used it yet.</summary>
    public static void TutorialButton<TButton>(this Bindings bind) where TButton : class, ITutorialButton => bind.SingleAs<TButton, ITutorialButton>();

    /// <summary>Lessons that begin by themselves, as soon as their reason has come.</summary>
    public static void TutorialReason<TReason>(this Bindings bind) where TReason : class, ITutorialReason => bind.SingleAs<TReason, ITutorialReason>();
}
