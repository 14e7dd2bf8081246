/*
 * Opens the game and then offers a series of named views, which stays empty until the game is
 * open. Show moves the camera, or for Front names completes the welcome tutorial and fires its
 * signals.
 */
namespace Quenvell.Screens;

/// <summary>Flies through the model, and then switches the universe on.</summary>
internal sealed class OrreryShowcase(RunningGame game, CameraModel camera, TutorialManager tutorials, SignalBus signalBus,
    GameECSViewsManager views, Waits waits)
    : IInitializable, IScreenSeries
{
    private const string Front = "Front";

    public IReadOnlyList<string> Names { get; private set; } = [];

    public void Initialize() => waits.Start(async () =>
    {
        await game.Open();
        Names = ["Home", "Strings", "Worlds", Front + "20", Front + "45", Front + "80", Front + "130", "Universe"];
    });

    public void Show(string name)
    {
        // Home and Universe have no case of their own and land at the origin.
        var place = name switch { "Strings" => new Vector3(45, 0, 10), "Worlds" => new Vector3(90, 0, 20), _ => Vector3.Zero };
        if (name.StartsWith(Front, StringComparison.Ordinal))
        {
            // Once the tutorial is done, further Front names stop here, so the signals are not
            // fired twice and what they started runs on.
            if (tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial)) return;
            tutorials.AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.WelcomeTutorial });
            signalBus.Fire(new TutorialCompletionSignal { TutorialType = TutorialTypeEnum.WelcomeTutorial });
            signalBus.Fire(GameECSViewSignal.For(views.CurrentLayerType));
        }
        else
        {
            camera.InvokeSetCameraPosition(place, 0.6f);
        }
    }

    public int TicksToSee(string name) => name.StartsWith(Front, StringComparison.Ordinal) ? 20 : 60;
}
