namespace Quenvell.Game;

/// <summary>Enables one action map and disables the others.</summary>
public sealed class ChangeInputMapSignal
{
    public InputMapEnum InputMap;
}

/// <summary>Changes what the player's input means.</summary>
public sealed class ChangeInputStateSignal
{
    public InputStateEnum State;

    public int AdditionalParameter;
}

/// <summary>Lets the interface take the pointer, or not.</summary>
public sealed class ActivateEventSystemSignal
{
    public bool State;
}

/// <summary>The camera has moved; this is the point under the middle of the picture.</summary>
public sealed class JoystickMoveSignal
{
    public Vector3 CameraCenterPosition;
}

/// <summary>Hides the joystick.</summary>
public sealed class JoystickHideSignal;

/// <summary>Shows the joystick.</summary>
public sealed class JoystickShowSignal;
