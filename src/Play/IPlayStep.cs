namespace Quenvell.Play;

/// <summary>One thing that a scripted player does. It is asked every tick until it is done.</summary>
public interface IPlayStep
{
    /// <exception cref="PlayException">The step can't be done.</exception>
    bool IsDone(Playthrough play);
}

/// <summary>A script could not be played to its end.</summary>
public sealed class PlayException : Exception
{
    public PlayException() { }

    public PlayException(string message) : base(message) { }

    public PlayException(string message, Exception inner) : base(message, inner) { }
}
