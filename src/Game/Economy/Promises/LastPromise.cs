namespace Quenvell.Game;

/// <summary>Remembers the reason to come back that the player was told last, so that the next report begins with it.</summary>
public sealed class LastPromise(SaveManager saveManager, Promises promises)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LastPromise), IInitializable
{
    [SaveField] private string _name = "";

    public void Initialize() => LoadFields();

    /// <summary>Returns the best reason to come back, which the player is told now. Null if there is none.</summary>
    public Promise? Give()
    {
        var best = promises.FindBest();
        _name = best?.Name ?? "";
        SaveFields(forceImmediateWrite: false);
        return best;
    }

    /// <summary>Returns the promise among these that has come true, or null.</summary>
    public Promise? FindKept(IEnumerable<Promise> kept) => kept.FirstOrDefault(promise => promise.Name == _name);
}
