namespace Quenvell.Data;

public sealed class CameraManagerSettingsSO : IConfigurationAsset
{
    /// <summary>Template of each camera animation.</summary>
    public Dictionary<CameraAnimatorTypeEnum, string> CameraAnimations { get; set; } = [];
}
