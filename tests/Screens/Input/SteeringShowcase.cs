/*
 * Loads joystick and camera, opens the playable area and the game's input map, and then plays a
 * short drag through the camera model. After that, steering is left to whoever watches.
 */
namespace Quenvell.Screens;

/// <summary>Sets up what steering needs, and steers automatically for the first seconds.</summary>
internal sealed class SteeringShowcase(
    Stage stage, GroundPainter ground, Templates templates, Scenes scenes, SignalBus signals, CameraModel camera, GameTime time)
    : IInitializable, ITickable, IDrawSource
{
    private const int ShownTicks = 120;

    private static readonly Vector2 Press = new(500, 600);

    public void Initialize()
    {
        stage.Add(this);
        templates.Create("Input/Joystick.xml", scenes.Root);
        templates.Create("Camera/GameCamera.xml", scenes.Root);
        signals.Fire(new ModifyPlayableAreaSignal { CameraRestrictionMaxDistance = 280 });
        signals.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
    }

    public void Tick()
    {
        // The press at tick 1 begins the drag, ticks 2 to 119 pull it, and tick 120 lets go. The
        // pull grows from (2, 1) until it reaches the full stick.
        if (time.Tick == 1) camera.InvokeContactPerformed(Press);
        else if (time.Tick < ShownTicks) camera.InvokeJoystickMovePerformed(new Vector2(time.Tick, time.Tick / 2f).AtMost(CameraModel.FullStick));
        else if (time.Tick == ShownTicks) camera.InvokeJoystickCanceled();
    }

    public void Draw(Frame frame) => ground.Draw(frame, []);
}
