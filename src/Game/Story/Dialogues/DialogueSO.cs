namespace Quenvell.Data;

/// <summary>One dialogue: sentences that lead to each other, from the first one on.</summary>
public sealed class DialogueSO : IConfigurationAsset
{
    /// <summary>The window that it is about: whoever closes that has heard enough.</summary>
    public WindowTypeEnum Explains { get; set; }

    public List<DialogueNodeSO> DialogueNodes { get; set; } = [];

    /// <summary>What may follow a node, in its order.</summary>
    public List<DialogueNodeSO> GetAllChildren(DialogueNodeSO parentNode) =>
        [.. parentNode.Children.Select(GetDialogueNodeSO).OfType<DialogueNodeSO>()];

    public DialogueNodeSO? GetDialogueNodeSO(string nodeName) => DialogueNodes.Find(node => node.Name == nodeName);
}
