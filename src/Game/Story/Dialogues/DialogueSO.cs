namespace Quenvell.Data;

/// <summary>A dialogue, which begins with the first node.</summary>
public sealed class DialogueSO : IConfigurationAsset
{
    /// <summary>The window that the dialogue explains. If the player closes that window, a dialogue that doesn't block the input ends.</summary>
    public WindowTypeEnum Explains { get; set; }

    public List<DialogueNodeSO> DialogueNodes { get; set; } = [];

    public List<DialogueNodeSO> GetAllChildren(DialogueNodeSO parentNode) =>
        [.. parentNode.Children.Select(GetDialogueNodeSO).OfType<DialogueNodeSO>()];

    public DialogueNodeSO? GetDialogueNodeSO(string nodeName) => DialogueNodes.Find(node => node.Name == nodeName);
}
