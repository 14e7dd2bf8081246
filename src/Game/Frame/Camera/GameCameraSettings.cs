namespace Quenvell.Data;

public sealed class GameCameraSettings
{
    public GameCameraStateTypeEnum StartState { get; set; }

    public List<GameCameraStateTypeConfiguration> States { get; set; } = [];
}
