/*
 * Holds one sentence of a dialogue, empty unless it is configured.
 */
namespace Quenvell.Data;

public sealed class DialogueNodeSO : IConfigurationAsset
{
    public string Sentence { get; set; } = "";
}
