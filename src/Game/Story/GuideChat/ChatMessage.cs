using System.Text.Json.Serialization;

namespace Quenvell.Data;

/// <summary>Something that was said, in the form in which services take it and the file keeps it.</summary>
[method: JsonConstructor]
public sealed record ChatMessage([property: JsonPropertyName("role")] string Role, [property: JsonPropertyName("content")] string Content)
{
    public ChatMessage(ChatAIRoleEnum role, string content) : this(role.ToString().ToLowerInvariant(), content)
    {
    }

    /// <summary>None for a role that this game does not know.</summary>
    [JsonIgnore]
    public ChatAIRoleEnum Kind => Enum.TryParse<ChatAIRoleEnum>(Role, ignoreCase: true, out var role) && Enum.IsDefined(role) ? role : ChatAIRoleEnum.None;
}
