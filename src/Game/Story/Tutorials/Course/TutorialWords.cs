namespace Quenvell.Game;

/// <summary>Shows the dialogue of a step and highlights its elements.</summary>
internal sealed class TutorialWords(TutorialHold hold, ConversationInput conversation, SignalBus signalBus, GameTime time)
{
    /// <summary>A player who leaves the guide earlier can't have understood anything.</summary>
    private const double SecondsToHear = 2;

    private double _spokeAt;

    /// <summary>Starts the dialogue of the step, or highlights its elements if there is none.</summary>
    public void Show(TutorialRun run)
    {
        var step = run.Step;
        if (step.DialogueType == DialogueTypeEnum.None)
        {
            Highlight(run);
            return;
        }

        if (step.BlockInput) hold.GiveInput(); // The dialogue holds the player itself, and frees them.
        var goesOn = !step.BlockInput && !run.HasOnlyWords;
        run.HasSpoken = true;
        run.IsTalking = !goesOn;
        _spokeAt = time.Elapsed;
        signalBus.Fire(new DialogueSignal { DialogueType = step.DialogueType, BlockInput = step.BlockInput, IsSave = step.IsSave });
        if (goesOn && !Highlight(run)) signalBus.Fire<GoToNextStepSignal>();
    }

    /// <summary>Highlights the next element of the step. Returns false if there is none.</summary>
    public bool Highlight(TutorialRun run)
    {
        if (!run.TakeElement()) return false;
        hold.TakeFlight();
        signalBus.Fire(HighlightOf(run, isHighlighted: true));
        return true;
    }

    public void EndHighlight(TutorialRun run, bool isPressed)
    {
        signalBus.Fire(HighlightOf(run, isHighlighted: false));
        hold.GiveInput();
        if (isPressed && !run.IsLastStep) EndTalk(run); // The next step has its own words. The last ones stay until the player has read them.
    }

    /// <summary>Whether only a dialogue was left, and the player has heard enough of it.</summary>
    public bool IsHeard(TutorialRun run) => run.IsAtLastWords && time.Elapsed - _spokeAt >= SecondsToHear;

    public void Abandon(TutorialRun run)
    {
        signalBus.Fire<HighlightElementSignal>();
        EndTalk(run);
    }

    public void EndTalk(TutorialRun run)
    {
        if (!run.HasSpoken || conversation is { IsTalking: false, IsWaiting: false }) return;
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
    }

    private static HighlightElementSignal HighlightOf(TutorialRun run, bool isHighlighted) => new()
    {
        UIElementToHighlight = run.Highlighted,
        IsHighlighted = isHighlighted,
        HighlightTime = run.Step.HighlightTime,
        CanBeSkipped = run.IsLastElement,
        HighlightPosition = run.Step.HighlightPosition,
        PointHandVisibility = run.Step.PointHandVisibility,
        IsWorldBright = run.Step.IsWorldBright,
    };
}
