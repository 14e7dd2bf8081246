/*
 * Finds what is registered for the step's action type, running the matching actions first and then
 * firing the matching signals.
 */
namespace Quenvell.Game;

/// <summary>Runs what steps of lessons do in other features.</summary>
internal sealed class TutorialActions(
    SignalBus signalBus, IEnumerable<ITutorialAction> actions, IEnumerable<TutorialSignalAction> signals, ILogger<TutorialActions> logger)
{
    /// <summary>
    /// Several actions may share a type, and a type without any yields an empty sequence, so such
    /// steps do nothing here.
    /// </summary>
    private readonly ILookup<TutorialStepCustomActionTypeEnum, ITutorialAction> _actions = actions.ToLookup(static action => action.Type);
    private readonly ILookup<TutorialStepCustomActionTypeEnum, TutorialSignalAction> _signals = signals.ToLookup(static action => action.Type);

    /// <summary>Errors are only logged, so that the lesson goes on.</summary>
    public void Run(TutorialStepSO step)
    {
        // One try spans both loops, so a failing action also skips the actions and signals after
        // it.
        try
        {
            foreach (var action in _actions[step.TutorialStepCustomActionType]) action.Run(step);
            foreach (var signal in _signals[step.TutorialStepCustomActionType]) signal.Fire(signalBus, step);
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "The action {Action} of a tutorial failed.", step.TutorialStepCustomActionType);
        }
    }
}
