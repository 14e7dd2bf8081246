namespace Quenvell.Data;

/// <summary>A dialogue, whose nodes follow each other.</summary>
public sealed class DialogueSO : IConfigurationAsset
{
    public List<DialogueNodeSO> DialogueNodes { get; set; } = [];
}
