namespace Quenvell.Game;

/// <summary>Shows a video on behalf of a requester.</summary>
public sealed class DisplayAdSignal
{
    public AdTypeEnum AdTypeToDisplay;

    public AdRequesterEnum AdRequester;

    /// <summary>What the requester will pay.</summary>
    public AdPresent? Present;
}

/// <summary>The video was watched; its requester pays.</summary>
public sealed class AdCompletedSignal
{
    public AdTypeEnum CompletedAdType;

    public AdRequesterEnum AdRequester;
}

/// <summary>The video is off the screen, watched or not.</summary>
public sealed class AdClosedSignal;

/// <summary>There is no video to show.</summary>
public sealed class AdLoadFailedSignal
{
    public AdTypeEnum AdType;

    /// <summary>Who asked for it in vain; none when the next one could not be loaded.</summary>
    public AdRequesterEnum AdRequester;
}

/// <summary>The player has watched a video that came by itself and was paid for it.</summary>
public sealed class WatchAdTaskSignal;
