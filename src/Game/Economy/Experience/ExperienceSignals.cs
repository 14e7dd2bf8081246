namespace Quenvell.Game;

/// <summary>The player has earned experience.</summary>
public sealed class ExperienceSignal
{
    public int Experience;
}

/// <summary>The player has reached a level.</summary>
public sealed class LevelUpSignal
{
    public int CurrentLevel;
}

/// <summary>How full the experience bar is; 1 is full.</summary>
public sealed class UpdateLevelProgressViewsSignal
{
    public float Ratio;
}

/// <summary>Tells of something that happened, such as a new level.</summary>
public sealed class PopupInformationSignal : WindowSignal
{
    public PopupWindowTypeEnum PopupWindowType;
}
