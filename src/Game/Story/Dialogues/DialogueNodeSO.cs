namespace Quenvell.Data;

public sealed class DialogueNodeSO : IConfigurationAsset
{
    public string Name { get; set; } = "";

    public DialogueSpeakerEnum DialogueSpeaker { get; set; }

    public string Sentence { get; set; } = "";

    /// <summary>Names of the nodes that may follow. A node with two or more of them is a question, and they are the player's possible answers.</summary>
    public List<string> Children { get; set; } = [];
}
