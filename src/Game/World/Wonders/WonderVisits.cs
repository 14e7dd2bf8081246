namespace Quenvell.Game;

/// <summary>Remembers which wonders the player has visited. Wonders without a name of their own count as one for each kind.</summary>
public sealed class WonderVisits(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.WonderVisits), IInitializable
{
    [SaveField] private List<WonderKindEnum> _kinds = [];
    [SaveField] private List<string> _names = [];

    public void Initialize() => LoadFields();

    public bool Has(Wonder wonder) => Has(wonder.Kind, wonder.Name);

    /// <param name="name">The wonder's own name, or empty.</param>
    public bool Has(WonderKindEnum kind, string name) => name.Length > 0 ? _names.Contains(name) : _kinds.Contains(kind);

    /// <summary>Returns whether this is the first visit.</summary>
    public bool Add(Wonder wonder)
    {
        if (Has(wonder)) return false;
        if (wonder.Name.Length > 0) _names.Add(wonder.Name);
        else _kinds.Add(wonder.Kind);
        SaveFields(forceImmediateWrite: true);
        return true;
    }
}
