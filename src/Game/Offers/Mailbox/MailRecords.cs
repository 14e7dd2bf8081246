namespace Quenvell.Data;

/// <summary>What the player has done with a letter.</summary>
public sealed class MailData
{
    public string Id = "";

    public bool IsMessageRead;

    public bool IsRewardClaimed;

    public bool IsDeleted;
}
