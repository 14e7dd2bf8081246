namespace Quenvell.Game;

/// <summary>The player reads a letter.</summary>
public sealed class OpenMailSignal
{
    public string MailId = "";
}

/// <summary>The player deletes a letter. As long as it is open, they can still claim the gift in it.</summary>
public sealed class DeleteMailSignal
{
    public string MailId = "";
}

/// <summary>The player claims the gift in a letter.</summary>
public sealed class MailRewardsClaimedSignal
{
    public string MailId = "";
}
