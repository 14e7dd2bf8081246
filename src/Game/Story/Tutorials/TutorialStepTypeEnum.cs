namespace Quenvell.Data;

/// <summary>The kinds of tutorial steps that report their end.</summary>
public enum TutorialStepTypeEnum
{
    None = 0,
    Highlight = 1,
}
