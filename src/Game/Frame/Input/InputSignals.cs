namespace Quenvell.Game;

public sealed class ChangeInputMapSignal
{
    public InputMapEnum InputMap;
}

/// <summary>Ends the player's steering, since their input is for something else now.</summary>
public sealed class ChangeInputStateSignal
{
    public InputStateEnum State;
}

/// <summary>Sent when the camera has moved. The position is the point on the ground in the middle of the picture.</summary>
public sealed class JoystickMoveSignal
{
    public Vector3 CameraCenterPosition;
}
