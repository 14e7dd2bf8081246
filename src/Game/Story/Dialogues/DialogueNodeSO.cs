namespace Quenvell.Data;

/// <summary>A sentence of a dialogue.</summary>
public sealed class DialogueNodeSO : IConfigurationAsset
{
    public string Name { get; set; } = "";

    public DialogueSpeakerEnum DialogueSpeaker { get; set; }

    public string Sentence { get; set; } = "";

    /// <summary>The names of what may follow. With two or more the sentence is a question, and these are the answers that the player has.</summary>
    public List<string> Children { get; set; } = [];
}
