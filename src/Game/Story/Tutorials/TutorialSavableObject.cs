namespace Quenvell.Game;

/// <summary>Remembers which tutorials the player has finished. Other services may ask before this one is initialized.</summary>
public abstract class TutorialSavableObject(SaveManager saveManager, NewGameSO newGame)
    : SavableObject(saveManager, SaveFileEnum.Tutorials, SaveKeysEnum.TutorialManager)
{
    [SaveField] private List<TutorialData> _tutorialDataList = [];
    private bool _isSaveInitialized;

    public bool IsTutorialDone(TutorialTypeEnum tutorialType)
    {
        InitializeSave();
        return _tutorialDataList.Find(tutorialType, static (tutorial, type) => tutorial.TutorialType == type) is not null;
    }

    /// <summary>Saves a finished tutorial, unless it is saved already.</summary>
    public void AddElementToSave(TutorialData tutorial)
    {
        if (IsTutorialDone(tutorial.TutorialType)) return;
        _tutorialDataList.Add(tutorial);
        SaveFields(forceImmediateWrite: true);
    }

    /// <summary>Forgets that a lesson was finished, so that it can be learned again.</summary>
    public void RemoveElementFromSave(TutorialTypeEnum tutorialType)
    {
        InitializeSave();
        _tutorialDataList.RemoveAll(tutorial => tutorial.TutorialType == tutorialType);
        SaveFields(forceImmediateWrite: false);
    }

    protected void InitializeSave()
    {
        if (_isSaveInitialized) return;
        _isSaveInitialized = true;
        _tutorialDataList = [.. newGame.FinishedTutorials.Select(type => new TutorialData { TutorialType = type })];
        LoadFields();
        SaveFields(forceImmediateWrite: false);
    }
}
