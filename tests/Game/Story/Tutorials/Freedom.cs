namespace Quenvell.Tests;

/// <summary>Records what lessons take from the player, and what they show.</summary>
internal sealed class Freedom
{
    private readonly PlayedGame _game;
    private readonly Dictionary<string, bool> _shown = [];

    public Freedom(PlayedGame game)
    {
        _game = game;
        Follow<TutorialArrowDiegeticSignal>("arrow", signal => signal.IsVisible);
        Follow<SetPlayerArrowDirectionSignal>("way home", signal => signal.IsCustomDirection);
        Follow<HighlightElementSignal>("light", signal => signal.IsHighlighted);
    }

    /// <summary>All holds on the player, and the signs that lead them.</summary>
    public string Taken => $"{_game.Get<PlayerHolds>()}{string.Join(", ", _shown.Where(pair => pair.Value).Select(pair => pair.Key))}";

    private void Follow<T>(string what, Func<T, bool> isShown) => _game.Get<SignalBus>().Subscribe<T>(signal => _shown[what] = isShown(signal));
}
