namespace Quenvell.Game;

/// <summary>
/// After the story, the guide names the best reason to come back shortly after the player has done all that waited for them, but only once in each session.
/// </summary>
internal sealed class FarewellCall(
    Promises promises, LastPromise last, QuestManager quests, LooseEnds ends, PlayerAttention attention, TimeProvider clock, GameTime time,
    SignalBus signalBus) : ITickable
{
    private const double SecondsBetweenLooks = 3;

    /// <summary>A search asks all features what the player can expect, which leaves much garbage.</summary>
    private const double SecondsBetweenSearches = 15;

    private double _nextLook;
    private bool _hadWork;

    public void Tick()
    {
        if (time.Elapsed < _nextLook) return;
        _nextLook = time.Elapsed + SecondsBetweenLooks;
        if (!quests.IsStoryTold || !attention.IsFree || ends.IsEndingDue) return;
        _nextLook = time.Elapsed + SecondsBetweenSearches;
        var hasWork = ends.FindUnpaid() is not null || promises.IsWorkWaiting;
        _hadWork |= hasWork;
        if (hasWork || !_hadWork || last.Give() is not { } best) return;
        _nextLook = double.PositiveInfinity;
        signalBus.Fire(new DialogueSignal
        {
            DialogueType = DialogueTypeEnum.FarewellDialogue, BlockInput = false, IsSave = false, Subject = PromiseTexts.TellDue(best, clock),
        });
    }
}
