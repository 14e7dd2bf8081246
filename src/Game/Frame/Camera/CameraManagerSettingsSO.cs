namespace Quenvell.Data;

/// <summary>The camera moves that can be asked for.</summary>
public sealed class CameraManagerSettingsSO : IConfigurationAsset
{
    /// <summary>The template of each.</summary>
    public Dictionary<CameraAnimatorTypeEnum, string> CameraAnimations { get; set; } = [];
}
