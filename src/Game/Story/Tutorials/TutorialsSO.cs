namespace Quenvell.Data;

public sealed class TutorialsSO : IConfigurationAsset
{
    public Dictionary<TutorialTypeEnum, TutorialSO> Tutorials { get; set; } = [];

    /// <summary>Seconds from the camera's return until the player can use it again.</summary>
    public float TimeToUnlockInputAfterCameraAnimation { get; set; } = 0.5f;
}
