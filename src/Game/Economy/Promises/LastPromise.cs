namespace Quenvell.Game;

/// <summary>Remembers the reason to come back that the player was told last, so that the report begins with it when it has come true.</summary>
public sealed class LastPromise(SaveManager saveManager, Promises promises)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.LastPromise), IInitializable
{
    [SaveField] private string _name = "";

    /// <summary>Id of the town that was promised to grow or to have new wishes, otherwise empty.</summary>
    [SaveField] private string _town = "";

    public void Initialize() => LoadFields();

    /// <summary>Returns the best reason to come back, which the player is told now. Null if there is none.</summary>
    public Promise? Give()
    {
        if (promises.FindBest() is not { } best) return null;
        (_name, _town) = (best.Name, best.IsFromTown ? best.Planet?.UID ?? "" : "");
        SaveFields(forceImmediateWrite: false);
        return best;
    }

    /// <summary>
    /// Returns the promise if it is among those that have come true, otherwise null. During a long absence, a town can come further than was promised. The
    /// promise is returned only once, since a town soon has new wishes that nobody has promised.
    /// </summary>
    public Promise? TakeKept(IReadOnlyCollection<Promise> kept)
    {
        if (_name.Length == 0) return null;
        var found = kept.FirstOrDefault(promise => promise.Name == _name) ?? kept.FirstOrDefault(promise => promise.IsFromTown && promise.Planet?.UID == _town);
        if (found is null) return null;
        (_name, _town) = ("", "");
        SaveFields(forceImmediateWrite: false);
        return found;
    }
}
