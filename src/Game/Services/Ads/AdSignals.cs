namespace Quenvell.Game;

/// <summary>Asks for a video on behalf of a feature.</summary>
public sealed class DisplayAdSignal
{
    public AdTypeEnum AdTypeToDisplay;

    public AdRequesterEnum AdRequester;
}

/// <summary>The video was watched, so the requester pays the reward.</summary>
public sealed class AdCompletedSignal
{
    public AdTypeEnum CompletedAdType;

    public AdRequesterEnum AdRequester;
}

/// <summary>The video was closed, watched or not.</summary>
public sealed class AdClosedSignal;

/// <summary>There is no video to show, or the next one could not be loaded.</summary>
public sealed class AdLoadFailedSignal
{
    public AdTypeEnum AdType;

    /// <summary>The feature that asked for the video, or None if the next one could not be loaded.</summary>
    public AdRequesterEnum AdRequester;
}

/// <summary>The player was paid for a video that was offered at random.</summary>
public sealed class WatchAdTaskSignal;
