/*
 * Maps dialogue types to dialogues; DialogueManager treats a missing type as empty.
 */
namespace Quenvell.Data;

public sealed class DialoguesSO : IConfigurationAsset
{
    public Dictionary<DialogueTypeEnum, DialogueSO> Dialogues { get; set; } = [];
}
