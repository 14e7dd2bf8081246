namespace Quenvell.Game;

/// <summary>Tells which tutorials are done and whether one is running.</summary>
public sealed class TutorialManager(SaveManager saveManager, NewGameSO newGame) : TutorialSavableObject(saveManager, newGame), IInitializable
{
    public bool IsTutorialStarted { get; private set; }

    public void Initialize() => InitializeSave();
}
