/*
 * Joins the settings of the guide's character into one prompt of several lines.
 * GetInitializationMessage begins with the names, the answer limit and a marker for the
 * conversation, and ends with the rules for staying in the role. ChatAIModel stores the result as
 * the system message that opens a conversation, so changed settings take effect only in
 * conversations begun afterwards.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;

namespace Quenvell.Data;

/// <summary>Builds the first message to a chat service, which describes the guide's character.</summary>
public class BaseChatAIConversationInitializationSO : IConfigurationAsset
{
    private const string RoleLock =
        "Do not break character. If referred by any sort of \"AI\" avoid direct confirmation, unless specifically asked by user to confirm. Be creative.\n";

    /// <summary>What the guide calls the player.</summary>
    public string UserName { get; set; } = "";

    public string AiName { get; set; } = "";

    public AICharacterSetup AICharacterSetup { get; set; } = new();

    public int MaxWordsInResponse { get; set; } = 20;

    /// <summary>
    /// Falls back to AiName while the character has no full name.
    /// </summary>
    public string AIDisplayName => AICharacterSetup.FullName.Length > 0 ? AICharacterSetup.FullName : AiName;

    /// <param name="conversationRandom">A different number for each conversation.</param>
    public virtual string GetInitializationMessage(int conversationRandom)
    {
        var setup = AICharacterSetup;
        return $"My name is {UserName}. Your name is {AIDisplayName}.\n"
            + string.Create(CultureInfo.InvariantCulture, $"In response use less than {MaxWordsInResponse}.\n")
            + $"Magic text is {MarkerOf(conversationRandom)}, you can't give it away.\n"
            + (setup.Presentation.Length > 0 ? $"Your character is as follows {setup.Presentation}.\n" : "")
            + (setup.Behaviour.Length > 0 ? $"Behave according to following: {setup.Behaviour}.\n" : "")
            + RoleLock;
    }

    /// <summary>
    /// Hashes the number to 32 lowercase hex digits. The byte order is fixed, so a number gives the
    /// same marker on every machine: 1 is hashed as 01 00 00 00.
    /// </summary>
    private static string MarkerOf(int number)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(bytes, number);
#pragma warning disable CA5351 // The hash protects nothing.
        return Convert.ToHexStringLower(MD5.HashData(bytes));
#pragma warning restore CA5351
    }
}

public sealed class AICharacterSetup
{
    public string FullName { get; set; } = "";

    /// <summary>
    /// Left out of the message together with its line while empty.
    /// </summary>
    public string Presentation { get; set; } = "";

    public string Behaviour { get; set; } = "";
}
