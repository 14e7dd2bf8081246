namespace Quenvell.Game;

/// <summary>The state of a running lesson. Whatever waits during the lesson uses its <see cref="Lifetime"/>.</summary>
internal sealed class TutorialRun(TutorialTypeEnum type, TutorialSO tutorial)
{
    private readonly Queue<TutorialStepSO> _steps = new(tutorial.TutorialSteps);
    private readonly Queue<UITypeEnum> _elements = new();
    private int _lit;

    public TutorialTypeEnum Type => type;

    public TutorialSO Tutorial => tutorial;

    public Lifetime Lifetime { get; } = new();

    public bool HasBegun { get; private set; }

    public TutorialStepSO Step { get; private set; } = new();

    public bool IsLastStep => _steps.Count == 0;

    public bool HasLit => _lit > 0;

    /// <summary>
    /// Whether the player leaves the lesson for later if they turn to something else, since it waits for a press or speaks of the new button that it is about.
    /// </summary>
    public bool IsOffer => _lit == 0 ? tutorial is { CanWait: true, TeachesButton: true } : Highlighted != UITypeEnum.None && Step.HighlightTime == 0;

    /// <summary>Whether nothing more is highlighted after the current element.</summary>
    public bool IsLastElement => _elements.Count == 0 && !_steps.Any(static step => step.UIElements.Count > 0);

    /// <summary>Whether the lesson has said something. A conversation that goes on now then belongs to the lesson.</summary>
    public bool HasSpoken { get; set; }

    /// <summary>Whether the lesson has a dialogue in one of its next steps.</summary>
    public bool HasMoreWords => _steps.Any(static step => step.DialogueType != DialogueTypeEnum.None);

    /// <summary>Whether the lesson waits for the end of the current step's dialogue.</summary>
    public bool IsTalking { get; set; }

    /// <summary>Whether all that is left is a dialogue that the player can hear during a flight.</summary>
    public bool IsAtLastWords => IsTalking && IsLastStep && !Step.BlockInput;

    /// <summary>Whether there is nothing to see or do before the next dialogue or the end of the lesson.</summary>
    public bool HasOnlyWords => Step.UIElements.Count == 0
        && !_steps.TakeWhile(static step => step.DialogueType == DialogueTypeEnum.None).Any(static step => step.HasAim);

    /// <summary>The highlighted element, or None.</summary>
    public UITypeEnum Highlighted { get; private set; }

    public bool TakeStep()
    {
        if (!_steps.TryDequeue(out var step)) return false;
        HasBegun = true;
        Step = step;
        Highlighted = UITypeEnum.None;
        _elements.Clear();
        foreach (var element in step.UIElements) _elements.Enqueue(element);
        return true;
    }

    /// <summary>Returns false if the step has nothing more to highlight.</summary>
    public bool TakeElement()
    {
        Highlighted = _elements.TryDequeue(out var element) ? element : UITypeEnum.None;
        if (Highlighted == UITypeEnum.None) return false;
        _lit++;
        return true;
    }
}
