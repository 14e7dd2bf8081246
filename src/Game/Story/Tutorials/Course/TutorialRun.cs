namespace Quenvell.Game;

/// <summary>The state of a running lesson. Whatever waits during the lesson uses its <see cref="Lifetime"/>.</summary>
internal sealed class TutorialRun(TutorialTypeEnum type, TutorialSO tutorial)
{
    private readonly Queue<TutorialStepSO> _steps = new(tutorial.TutorialSteps);
    private readonly Queue<UITypeEnum> _elements = new();

    public TutorialTypeEnum Type => type;

    public TutorialSO Tutorial => tutorial;

    public Lifetime Lifetime { get; } = new();

    public bool HasBegun { get; private set; }

    public TutorialStepSO Step { get; private set; } = new();

    public bool IsLastStep => _steps.Count == 0;

    /// <summary>Whether nothing more is highlighted after the current element.</summary>
    public bool IsLastElement => _elements.Count == 0 && !_steps.Any(static step => step.UIElements.Count > 0);

    /// <summary>Whether the lesson waits for the end of the current step's dialogue.</summary>
    public bool IsTalking { get; set; }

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
        return Highlighted != UITypeEnum.None;
    }
}
