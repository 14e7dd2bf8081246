namespace Quenvell.Game;

/// <summary>What can be taken from the player for a while.</summary>
[Flags]
public enum PlayerHoldEnum
{
    None = 0,

    /// <summary>He can neither fly nor click on the world.</summary>
    Input = 1,

    /// <summary>The buttons around the world's picture.</summary>
    Buttons = 2,

    /// <summary>He stays where he is, wherever the camera goes.</summary>
    Camera = 4,

    Billboards = 8,

    Joystick = 16,

    /// <summary>Nothing hurts him.</summary>
    Damage = 32,

    LeftMenu = 64,

    RightMenu = 128,

    /// <summary>Everything around the world's picture.</summary>
    Hud = 256,

    /// <summary>Nothing of the interface can be pressed, not even a window.</summary>
    Pointer = 512,

    /// <summary>He neither gathers nor hands anything over.</summary>
    Storage = 1024,

    /// <summary>The gauge of what he carries.</summary>
    Gauge = 2048,

    /// <summary>All that is written in the world, but for headlines.</summary>
    Labels = 4096,
}
