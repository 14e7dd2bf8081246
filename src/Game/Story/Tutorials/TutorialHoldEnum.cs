namespace Quenvell.Game;

/// <summary>What a lesson may take from the player for a while.</summary>
internal enum TutorialHoldEnum
{
    RightMenu,
    LeftMenu,
    Damage,
    Input,
    Interface,
    Joystick,
}
