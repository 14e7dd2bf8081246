namespace Quenvell.Data;

/// <summary>The hints.</summary>
public enum TutorialHintTypeEnum
{
    None = 0,
    SwipeToFly = 1,
}
