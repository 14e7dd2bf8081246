namespace Quenvell.Game;

/// <summary>The player reads a letter.</summary>
public sealed class OpenMailSignal
{
    public string MailId = "";
}

/// <summary>The player throws a letter away, with all that is still in it.</summary>
public sealed class DeleteMailSignal
{
    public string MailId = "";
}

/// <summary>The player takes what lies in a letter.</summary>
public sealed class MailRewardsClaimedSignal
{
    public string MailId = "";
}
