namespace Quenvell.Data;

/// <summary>A tutorial that the player has finished.</summary>
public sealed class TutorialData
{
    public TutorialTypeEnum TutorialType;
}
