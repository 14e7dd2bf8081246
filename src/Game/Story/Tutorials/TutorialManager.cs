namespace Quenvell.Game;

/// <summary>Tells which tutorials are done and whether one is running.</summary>
public sealed class TutorialManager(SaveManager saveManager, NewGameSO newGame) : TutorialSavableObject(saveManager, newGame), IInitializable
{
    public bool IsTutorialStarted { get; internal set; }

    /// <summary>The tutorial that was started last. It may be over.</summary>
    public TutorialTypeEnum CurrentTutorial { get; internal set; }

    public void Initialize() => InitializeSave();

    /// <summary>Whether this tutorial is running.</summary>
    public bool IsTaught(TutorialTypeEnum type) => IsTutorialStarted && CurrentTutorial == type;
}
