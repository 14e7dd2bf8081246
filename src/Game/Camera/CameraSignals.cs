namespace Quenvell.Game;

/// <summary>The game scene hands over its camera.</summary>
public sealed class InitializeMainCameraSignal
{
    public required Camera MainCamera;

    public required CameraRig VirtualCamera;
}

/// <summary>The camera can be asked for.</summary>
public sealed class MainCameraReadySignal
{
    public required Camera Camera;

    public required CameraRig VirtualCamera;
}

/// <summary>Puts the camera into another state, with a zoom to that state's distance if wanted.</summary>
public sealed class ChangeGameCameraStateTypeSignal
{
    public GameCameraStateTypeEnum NewState;

    public bool ForceZoomChange;

    public float ChangeDuration;

    public float CameraDistanceOffset;
}

/// <summary>Keeps the camera where it is, or lets it go.</summary>
public sealed class BlockCameraSignal
{
    public bool IsCameraBlocked;
}

/// <summary>Plays a camera move, with the player held meanwhile if wanted.</summary>
public sealed class CameraAnimationSignal
{
    public bool LockPlayerMovement;

    public bool LockInGameUI;

    public float UnlockInputDelay;

    public CameraAnimatorTypeEnum CameraAnimatorType;

    public AdditionalCameraAnimatorData? AdditionalData;
}

/// <summary>Adds layers to what the camera sees and takes others away; two zeros restore everything.</summary>
public sealed class CameraCullingMaskSignal
{
    public int AddLayers;

    public int RemoveLayers;
}

/// <summary>Moves the camera nearer or farther within some seconds.</summary>
public sealed class ZoomSignal
{
    public float StartValue;

    public float EndValue;

    public float Duration;
}

/// <summary>A quarter of a zoom is done.</summary>
public sealed class ZoomInQuarterOfDurationSignal;

/// <summary>Half of a zoom is done.</summary>
public sealed class ZoomInMiddleOfDurationSignal;

/// <summary>A zoom is done.</summary>
public sealed class ZoomEndSignal;

/// <summary>The camera has arrived where it was sent.</summary>
public sealed class CameraPositionFinishSignal;
