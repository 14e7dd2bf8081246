namespace Quenvell.Game;

/// <summary>Remembers which pages the player has read. An unread page is news once the player has found its subject.</summary>
public sealed class CompendiumManager(SaveManager saveManager, PhysicsTableManager tables, EntropyManager entropy)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.CompendiumManager), IInitializable
{
    [SaveField] private List<CompendiumTypeEnum> _readPages = [];

    public void Initialize() => LoadFields();

    public bool IsNews(CompendiumPage page) => tables.WasFound(page.Resource) && !_readPages.Contains(page.CompendiumType);

    /// <summary>Returns the page as the player may read it now, without a number that they haven't rolled yet.</summary>
    public CompendiumPage Read(CompendiumPage page) =>
        page.BeforeIsFound is { } before && entropy.CountFound(page.VantorNumber, count: 1) == 0 ? before : page;

    public void MarkRead(CompendiumPage page)
    {
        if (_readPages.Contains(page.CompendiumType)) return;
        _readPages.Add(page.CompendiumType);
        SaveFields(forceImmediateWrite: false);
    }
}
