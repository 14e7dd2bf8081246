namespace Quenvell.Data;

/// <summary>What a lesson does at its end.</summary>
public enum TutorialCustomActionTypeEnum
{
    None = 0,
    ReloadCurrentLayer = 1,
}
