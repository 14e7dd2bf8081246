namespace Quenvell.Main;

/// <summary>A scene that a feature shows over the game or in its place.</summary>
public interface IFeatureScene
{
    /// <summary>Calls with true when somebody wants the scene to be shown, and with false when it is to be left.</summary>
    void Listen(Action<bool> request);

    Task Enter();

    Task Leave();

    /// <summary>Gives the game back to the player after the scene could not be shown.</summary>
    void GiveUp();
}
