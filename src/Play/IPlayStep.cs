namespace Quenvell.Play;

/// <summary>A step of a play script. It is called in each tick until it is done.</summary>
public interface IPlayStep
{
    /// <exception cref="PlayException">The step is impossible.</exception>
    bool IsDone(Playthrough play);
}

/// <summary>A script could not be played to its end.</summary>
public sealed class PlayException : Exception
{
    public PlayException() { }

    public PlayException(string message) : base(message) { }

    public PlayException(string message, Exception inner) : base(message, inner) { }
}
