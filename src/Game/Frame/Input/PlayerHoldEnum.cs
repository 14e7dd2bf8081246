namespace Quenvell.Game;

/// <summary>Abilities and parts of the interface that can be taken from the player for a while.</summary>
[Flags]
public enum PlayerHoldEnum
{
    None = 0,

    /// <summary>Flying and clicks on the world.</summary>
    Input = 1,

    /// <summary>The buttons of the HUD.</summary>
    Buttons = 2,

    /// <summary>The pilot's movement with the camera.</summary>
    Camera = 4,

    Billboards = 8,

    Joystick = 16,

    /// <summary>Damage to the pilot.</summary>
    Damage = 32,

    LeftMenu = 64,

    RightMenu = 128,

    /// <summary>The whole HUD.</summary>
    Hud = 256,

    /// <summary>All use of the interface, including windows.</summary>
    Pointer = 512,

    /// <summary>Collecting particles, and paying building sites.</summary>
    Storage = 1024,

    /// <summary>The gauge that shows what the pilot carries.</summary>
    Gauge = 2048,

    /// <summary>All labels in the world.</summary>
    Labels = 4096,
}
