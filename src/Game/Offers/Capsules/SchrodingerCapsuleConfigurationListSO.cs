namespace Quenvell.Data;

public sealed class SchrodingerCapsuleConfigurationListSO
{
    /// <summary>Resources whose names start with this text are capsules.</summary>
    public string SchrodingerCapsuleResourceSearchKeyword { get; set; } = "SchrodingerCapsule";

    /// <summary>A capsule can have several entries. One of them is chosen at random.</summary>
    public List<SchrodingerCapsuleConsumableConfigurationData> AvailableCapsules { get; set; } = [];
}
