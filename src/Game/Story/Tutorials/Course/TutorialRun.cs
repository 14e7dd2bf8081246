namespace Quenvell.Game;

/// <summary>How far a lesson is. What waits in it ends with it.</summary>
internal sealed class TutorialRun(TutorialTypeEnum type, TutorialSO tutorial)
{
    private readonly Queue<TutorialStepSO> _steps = new(tutorial.TutorialSteps);
    private readonly Queue<UITypeEnum> _elements = new();
    private int _lit;

    public TutorialTypeEnum Type => type;

    public TutorialSO Tutorial => tutorial;

    public Lifetime Lifetime { get; } = new();

    /// <summary>Its first step has been taken.</summary>
    public bool HasBegun { get; private set; }

    public TutorialStepSO Step { get; private set; } = new();

    public bool IsLastStep => _steps.Count == 0;

    /// <summary>Something was highlighted already.</summary>
    public bool HasLit => _lit > 0;

    /// <summary>Nothing was highlighted before this.</summary>
    public bool IsAtFirstElement => _lit == 1;

    /// <summary>It waits for its first press, or speaks of the new button that it is about: the player may leave it for later.</summary>
    public bool IsOffer => tutorial.CanWait && (_lit == 0 ? tutorial.TeachesButton : _lit == 1 && Highlighted != UITypeEnum.None && Step.HighlightTime == 0);

    /// <summary>Nothing more is highlighted after this.</summary>
    public bool IsLastElement => _elements.Count == 0 && !_steps.Any(static step => step.UIElements.Count > 0);

    /// <summary>What is said now, if anything, is its own.</summary>
    public bool HasSpoken { get; set; }

    /// <summary>It waits for the end of the dialogue that its step has asked for.</summary>
    public bool IsTalking { get; set; }

    /// <summary>All that is left is something to hear on the way.</summary>
    public bool IsAtLastWords => IsTalking && IsLastStep && !Step.BlockInput;

    /// <summary>Nothing is to be seen or done before it says something else or ends.</summary>
    public bool HasOnlyWords => Step.UIElements.Count == 0
        && !_steps.TakeWhile(static step => step.DialogueType == DialogueTypeEnum.None).Any(static step => step.HasAim);

    /// <summary>What is highlighted now.</summary>
    public UITypeEnum Highlighted { get; private set; }

    public bool TakeStep()
    {
        if (!_steps.TryDequeue(out var step)) return false;
        (HasBegun, Step, Highlighted) = (true, step, UITypeEnum.None);
        _elements.Clear();
        foreach (var element in step.UIElements) _elements.Enqueue(element);
        return true;
    }

    /// <summary>False when the step has nothing more to highlight.</summary>
    public bool TakeElement()
    {
        Highlighted = _elements.TryDequeue(out var element) ? element : UITypeEnum.None;
        if (Highlighted == UITypeEnum.None) return false;
        _lit++;
        return true;
    }
}
