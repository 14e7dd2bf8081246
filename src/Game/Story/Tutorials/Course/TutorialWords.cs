namespace Quenvell.Game;

/// <summary>Says what a step has to say, and lights what it is about.</summary>
internal sealed class TutorialWords(TutorialHold hold, ConversationInput conversation, SignalBus signalBus, GameTime time)
{
    /// <summary>Whoever leaves the guide earlier can't know what he has said.</summary>
    private const double SecondsToHear = 2;

    private double _spokeAt;

    /// <summary>The step's dialogue, or else what it highlights.</summary>
    public void Show(TutorialRun run)
    {
        var step = run.Step;
        if (step.DialogueType == DialogueTypeEnum.None)
        {
            Highlight(run);
            return;
        }

        if (step.BlockInput) hold.GiveInput(); // The speaker holds the player himself, and lets him go.
        var goesOn = !step.BlockInput && !run.HasOnlyWords;
        (run.HasSpoken, run.IsTalking, _spokeAt) = (true, !goesOn, time.Elapsed);
        signalBus.Fire(new DialogueSignal { DialogueType = step.DialogueType, BlockInput = step.BlockInput, IsSave = step.IsSave });
        if (goesOn && !Highlight(run)) signalBus.Fire<GoToNextStepSignal>();
    }

    /// <summary>Highlights the next element of the step; false if there is none.</summary>
    public bool Highlight(TutorialRun run)
    {
        if (!run.TakeElement()) return false;
        if (run.IsOffer) hold.GiveInput();
        else hold.TakeFlight(); // The button must work, though all around it rests.
        signalBus.Fire(HighlightOf(run, isHighlighted: true));
        return true;
    }

    public void EndHighlight(TutorialRun run, bool isPressed)
    {
        signalBus.Fire(HighlightOf(run, isHighlighted: false));
        if (isPressed) EndTalk(run); // He has heard enough of it.
        hold.GiveInput();
    }

    /// <summary>All that is left is something that the player has heard on his way.</summary>
    public bool IsHeard(TutorialRun run) => run.IsAtLastWords && time.Elapsed - _spokeAt >= SecondsToHear;

    /// <summary>Takes away what the step has on the screen.</summary>
    public void Abandon(TutorialRun run)
    {
        signalBus.Fire(new HighlightElementSignal());
        EndTalk(run);
    }

    /// <summary>What he still says of the step isn't needed any more.</summary>
    public void EndTalk(TutorialRun run)
    {
        if (!run.HasSpoken || !conversation.IsTalking) return;
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
    }

    private static HighlightElementSignal HighlightOf(TutorialRun run, bool isHighlighted) => new()
    {
        UIElementToHighlight = run.Highlighted,
        IsHighlighted = isHighlighted,
        HighlightTime = run.Step.HighlightTime,
        CanBeSkipped = run.IsLastElement,
        CanWait = run.Tutorial.CanWait && run is { IsAtFirstElement: true, Step.HighlightTime: 0 },
        CanClose = run.Tutorial.CanWait && run.Step.HighlightTime == 0 && (run.IsAtFirstElement || run.Step.CanClose),
        HighlightPosition = run.Step.HighlightPosition,
        PointHandVisibility = run.Step.PointHandVisibility,
    };
}
