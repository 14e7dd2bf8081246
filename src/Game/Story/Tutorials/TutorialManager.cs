namespace Quenvell.Game;

/// <summary>Tells which tutorials are done and whether one is running.</summary>
public sealed class TutorialManager(SaveManager saveManager, NewGameSO newGame) : TutorialSavableObject(saveManager, newGame), IInitializable
{
    public bool IsTutorialStarted { get; internal set; }

    /// <summary>The one that was started last.</summary>
    public TutorialTypeEnum CurrentTutorial { get; internal set; }

    public void Initialize() => InitializeSave();

    /// <summary>This one is running.</summary>
    public bool IsTaught(TutorialTypeEnum type) => IsTutorialStarted && CurrentTutorial == type;
}
