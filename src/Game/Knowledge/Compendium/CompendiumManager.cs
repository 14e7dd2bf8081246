namespace Quenvell.Game;

/// <summary>Remembers which pages were read. One about something that the player has found is news until then.</summary>
public sealed class CompendiumManager(SaveManager saveManager, PhysicsTableManager finds)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.CompendiumManager), IInitializable
{
    [SaveField] private List<CompendiumTypeEnum> _readPages = [];

    public void Initialize() => LoadFields();

    public bool IsNews(CompendiumPage page) => finds.WasFound(page.Resource) && !_readPages.Contains(page.CompendiumType);

    public void MarkRead(CompendiumPage page)
    {
        if (_readPages.Contains(page.CompendiumType)) return;
        _readPages.Add(page.CompendiumType);
        SaveFields(forceImmediateWrite: false);
    }
}
