namespace Quenvell.Data;

/// <summary>Base of the pools from which the rewards of capsules are chosen.</summary>
public abstract class SchrodingerCapsuleBaseRewardSO : IConfigurationAsset
{
    /// <summary>Key of the template that shows a reward of this pool.</summary>
    public string VisualPrefabPlaceholder { get; set; } = "";

    /// <summary>Colour of the light of the rewards, as #RRGGBB.</summary>
    public string Light { get; set; } = "#FFFFFF";
}
