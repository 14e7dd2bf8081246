namespace Quenvell.Data;

/// <summary>The game camera in all its states.</summary>
public sealed class GameCameraSettings
{
    /// <summary>The state at the start.</summary>
    public GameCameraStateTypeEnum StartState { get; set; }

    /// <summary>One for each state.</summary>
    public List<GameCameraStateTypeConfiguration> States { get; set; } = [];
}
