using System.Text.Json.Serialization;

namespace Quenvell.Data;

/// <summary>A message in the format of chat services, which the file uses too.</summary>
[method: JsonConstructor]
public sealed record ChatMessage([property: JsonPropertyName("role")] string Role, [property: JsonPropertyName("content")] string Content)
{
    public ChatMessage(ChatAIRoleEnum role, string content) : this(role.ToString().ToLowerInvariant(), content)
    {
    }

    /// <summary>None for a role that this game doesn't know.</summary>
    [JsonIgnore]
    public ChatAIRoleEnum Kind => Enum.TryParse<ChatAIRoleEnum>(Role, ignoreCase: true, out var role) && Enum.IsDefined(role) ? role : ChatAIRoleEnum.None;
}
