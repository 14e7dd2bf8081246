namespace Quenvell.Game;

/// <summary>Sent when the pilot appears.</summary>
public readonly record struct PlayerSpawnSignal(PlayerCharacterMonoModel PlayerCharacterMonoModel);

/// <summary>Plays an effect around the pilot.</summary>
public sealed class PlayerVFXSignal
{
    public PlayerVFXTypeEnum Type;
}

/// <summary>Points the pilot's arrow at a place, or back at its usual goal.</summary>
public sealed class SetPlayerArrowDirectionSignal
{
    public bool IsCustomDirection;

    public Vector3 TargetPoint;
}

/// <summary>Sent when the pilot has no health left.</summary>
public sealed class PlayerDeadSignal;

/// <summary>Brings the pilot back. After a payment the pilot keeps the load.</summary>
public sealed class PlayerRespawnSignal
{
    public bool Premium;
}

/// <summary>Opens or closes the window for the pilot's return.</summary>
public sealed class PlayerRespawnWindowSignal() : WindowSignal(WindowTypeEnum.PlayerRespawnWindow);

/// <summary>Shows or hides the pilot.</summary>
public sealed class PlayerCharacterVisualizationEnableSignal
{
    public bool IsEnabled;
}

/// <summary>Moves the pilot away from the calculated position, or back to it.</summary>
public readonly record struct ModifyPlayerCharacterMonoMovement(bool ClearMovementOffset, Vector3? MovementOffset);
