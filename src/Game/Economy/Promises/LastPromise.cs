namespace Quenvell.Game;

/// <summary>Remembers the best reason to come back when the player leaves, so that the next report begins with it.</summary>
public sealed class LastPromise(SaveManager saveManager, Promises promises, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LastPromise), IInitializable
{
    [SaveField] private string _name = "";

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<GamePauseSignal>(OnPaused, lifetime);
    }

    /// <summary>Returns the promise among these that has come true, or null.</summary>
    public Promise? FindKept(IEnumerable<Promise> kept) => kept.FirstOrDefault(promise => promise.Name == _name);

    private void OnPaused()
    {
        _name = promises.FindBest()?.Name ?? "";
        SaveFields(forceImmediateWrite: false);
    }
}
