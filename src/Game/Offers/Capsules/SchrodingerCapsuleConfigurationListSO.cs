namespace Quenvell.Data;

/// <summary>All capsules that can be opened.</summary>
public sealed class SchrodingerCapsuleConfigurationListSO
{
    /// <summary>Resources whose names begin so are capsules.</summary>
    public string SchrodingerCapsuleResourceSearchKeyword { get; set; } = "SchrodingerCapsule";

    /// <summary>A capsule may be listed more than once; then chance decides how it is filled.</summary>
    public List<SchrodingerCapsuleConsumableConfigurationData> AvailableCapsules { get; set; } = [];
}
