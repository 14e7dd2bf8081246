namespace Quenvell.Game;

/// <summary>Asks the player to rate the game after a certain lesson, if there is a place for it.</summary>
public sealed class InAppReviewManager(
    IReviewService service, SignalBus signalBus, Waits waits, Lifetime lifetime, ILogger<InAppReviewManager> logger) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<TutorialCompletionSignal>(OnTutorialCompletionSignal, lifetime);
        signalBus.Subscribe<RequestInAppReviewSignal>(() => waits.Start(Review), lifetime);
    }

    private void OnTutorialCompletionSignal(TutorialCompletionSignal signal)
    {
        if (signal.TutorialType == TutorialTypeEnum.StarSlotsIntroductionTutorial && service.IsAvailable)
            signalBus.Fire(WindowSignal.Open(WindowTypeEnum.RateGameWindow));
    }

    private async Task Review()
    {
        if (await service.Review() is { } fault) logger.LogError("Failed to request review flow: {Fault}", fault);
        else logger.LogInformation("Review flow completed.");
    }
}
