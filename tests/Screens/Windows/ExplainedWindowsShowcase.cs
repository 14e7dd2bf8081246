/*
 * Presents one guide dialogue per name, together with its window and the element it points at.
 * Names stays empty until ThirdWeek has begun, which keeps the runner waiting. Show then ends the
 * previous conversation, lets WindowOpenings swap the window, and fires the dialogue and highlight
 * signals.
 */
namespace Quenvell.Screens;

/// <summary>Opens the windows, lets the guide speak, and highlights what the text is about.</summary>
internal sealed class ExplainedWindowsShowcase(ThirdWeek week, WindowOpenings openings, DialoguesSO dialogues, TutorialsSO lessons, SignalBus signalBus)
    : IInitializable, IScreenSeries
{
    public IReadOnlyList<string> Names => !week.HasBegun ? [] :
    [
        .. dialogues.Dialogues.Where(static dialogue => dialogue.Value.Explains != WindowTypeEnum.None).Select(static dialogue => $"{dialogue.Key}"),
    ];

    public void Initialize() => week.Begin();

    public void Show(string name)
    {
        var dialogue = Enum.Parse<DialogueTypeEnum>(name);
        signalBus.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation });
        openings.Open(dialogues.Dialogues[dialogue].Explains);
        var steps = lessons.Tutorials.Values.Select(static lesson => lesson.TutorialSteps).First(steps => steps.Exists(step => step.DialogueType == dialogue))
            .SkipWhile(step => step.DialogueType != dialogue).ToList();
        signalBus.Fire(new DialogueSignal { DialogueType = dialogue, BlockInput = steps[0].BlockInput, IsSave = false });
        // The dialogue's own step counts, and so do the steps without a dialogue right after it:
        // of steps A, None, B only the first two are searched for an element.
        var lit = steps.TakeWhile(step => step == steps[0] || step.DialogueType == DialogueTypeEnum.None)
            .SelectMany(static step => step.UIElements).FirstOrDefault();
        signalBus.Fire(new HighlightElementSignal { UIElementToHighlight = lit, IsHighlighted = lit != UITypeEnum.None });
    }
}
