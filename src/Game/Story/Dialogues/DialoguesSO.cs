namespace Quenvell.Data;

/// <summary>All that is said in the game.</summary>
public sealed class DialoguesSO : IConfigurationAsset
{
    public Dictionary<DialogueTypeEnum, DialogueSO> Dialogues { get; set; } = [];
}
