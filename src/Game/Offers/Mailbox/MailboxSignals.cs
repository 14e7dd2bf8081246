namespace Quenvell.Game;

/// <summary>The player reads a letter.</summary>
public sealed class OpenMailSignal
{
    public string MailId = "";
}

/// <summary>The player deletes a letter, together with a gift that is still in it.</summary>
public sealed class DeleteMailSignal
{
    public string MailId = "";
}

/// <summary>The player claims the gift in a letter.</summary>
public sealed class MailRewardsClaimedSignal
{
    public string MailId = "";
}
