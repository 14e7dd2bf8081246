namespace Quenvell.Game;

/// <summary>Remembers the reason to come back that the player was told last, so that the report begins with it when it has come true.</summary>
public sealed class LastPromise(SaveManager saveManager, Promises promises)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LastPromise), IInitializable
{
    [SaveField] private string _name = "";

    public void Initialize() => LoadFields();

    /// <summary>Returns the best reason to come back, which the player is told now. Null if there is none.</summary>
    public Promise? Give()
    {
        if (promises.FindBest() is not { } best) return null;
        _name = best.Name;
        SaveFields(forceImmediateWrite: false);
        return best;
    }

    /// <summary>
    /// Returns the name of the promise if it is among those that have come true, otherwise null. It is returned only once, since a town soon has new wishes
    /// that nobody has promised.
    /// </summary>
    public string? TakeKept(IEnumerable<Promise> kept)
    {
        var name = _name;
        if (name.Length == 0 || kept.All(promise => promise.Name != name)) return null;
        _name = "";
        SaveFields(forceImmediateWrite: false);
        return name;
    }
}
