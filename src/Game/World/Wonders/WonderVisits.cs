namespace Quenvell.Game;

/// <summary>Remembers which kinds of wonders the player has visited, since only the first visit pays experience.</summary>
public sealed class WonderVisits(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.WonderVisits), IInitializable
{
    [SaveField] private List<WonderKindEnum> _kinds = [];

    public void Initialize() => LoadFields();

    public bool Has(WonderKindEnum kind) => _kinds.Contains(kind);

    /// <summary>Returns whether this is the first visit to a wonder of this kind.</summary>
    public bool Add(WonderKindEnum kind)
    {
        if (Has(kind)) return false;
        _kinds.Add(kind);
        SaveFields(forceImmediateWrite: true);
        return true;
    }
}
