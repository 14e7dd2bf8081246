namespace Quenvell.Game;

/// <summary>Lets a feature add to the lessons in its installer.</summary>
public static class TutorialBindings
{
    /// <summary>A step with this action fires a signal of the feature.</summary>
    public static void TutorialAction<TSignal>(this Bindings bind, TutorialStepCustomActionTypeEnum action, Func<TSignal> signal) =>
        bind.TutorialAction(action, _ => signal());

    /// <inheritdoc cref="TutorialAction{TSignal}(Bindings, TutorialStepCustomActionTypeEnum, Func{TSignal})"/>
    public static void TutorialAction<TSignal>(this Bindings bind, TutorialStepCustomActionTypeEnum action, Func<TutorialStepSO, TSignal> signal) =>
        bind.Given<TutorialSignalAction>(new TutorialSignalAction<TSignal>(action, signal));

    /// <summary>Adds an action of steps that need more than a signal.</summary>
    public static void TutorialAction<TAction>(this Bindings bind) where TAction : class, ITutorialAction => bind.SingleAs<TAction, ITutorialAction>();

    /// <summary>Adds lessons that begin by themselves as soon as there is a reason.</summary>
    public static void TutorialReason<TReason>(this Bindings bind) where TReason : class, ITutorialReason => bind.SingleAs<TReason, ITutorialReason>();
}
