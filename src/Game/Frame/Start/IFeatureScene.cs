namespace Quenvell.Main;

public interface IFeatureScene
{
    /// <summary>Registers a callback for requests. It receives true to enter the scene and false to leave it.</summary>
    void Listen(Action<bool> request);

    Task Enter();

    Task Leave();

    /// <summary>Returns to the game after the scene could not be entered or left.</summary>
    void GiveUp();
}
