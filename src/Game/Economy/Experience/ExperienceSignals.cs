namespace Quenvell.Game;

/// <summary>Gives experience to the player.</summary>
public sealed class ExperienceSignal
{
    public int Experience;
}

public sealed class LevelUpSignal
{
    public int CurrentLevel;
}

/// <summary>Raised when the experience bar changes. A ratio of 1 is full.</summary>
public sealed class UpdateLevelProgressViewsSignal
{
    public float Ratio;
}

/// <summary>Tells the player about an event, such as a new level.</summary>
public sealed class PopupInformationSignal() : WindowSignal(WindowTypeEnum.PopupInformationWindow)
{
    public PopupWindowTypeEnum PopupWindowType;
}
