namespace Quenvell.Game;

/// <summary>A place where players rate the game.</summary>
public interface IReviewService
{
    bool IsAvailable { get; }

    /// <summary>Lets the player rate the game. Returns what went wrong, or null.</summary>
    Task<string?> Review();
}

/// <summary>Used when there is no place to rate the game.</summary>
public sealed class NoReviewService : IReviewService
{
    public bool IsAvailable => false;

    public Task<string?> Review() => Task.FromResult<string?>("there is nowhere to rate the game");
}
