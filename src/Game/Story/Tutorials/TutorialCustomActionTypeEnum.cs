namespace Quenvell.Data;

/// <summary>What a tutorial does besides its steps.</summary>
public enum TutorialCustomActionTypeEnum
{
    None = 0,
    ReloadCurrentLayer = 1,
    HideJoystick = 2,
}
