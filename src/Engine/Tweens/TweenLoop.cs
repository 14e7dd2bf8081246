namespace Corvamere.Engine;

/// <summary>What a tween does when it comes to its end and is to go on.</summary>
public enum TweenLoop
{
    /// <summary>Starts again from the beginning.</summary>
    Restart,

    /// <summary>Goes back the way it came.</summary>
    PingPong,
}
