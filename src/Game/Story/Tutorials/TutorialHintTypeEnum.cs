namespace Quenvell.Data;

public enum TutorialHintTypeEnum
{
    None = 0,
    SwipeToFly = 1,
}
