namespace Quenvell.Screens;

/// <summary>Opens the first layer and steers in wide turns around its middle.</summary>
internal sealed class FlightShowcase(Scenes scenes, SubSceneManager subScenes, CameraModel camera, GameTime time, Waits waits) : IInitializable, ITickable
{
    private const float FullStick = 200;

    public void Initialize() => waits.Start(async () =>
    {
        await scenes.Load(nameof(SceneTypeEnum.Game));
        await subScenes.LoadSceneAsync();
    });

    public void Tick()
    {
        var seconds = (float)time.Elapsed;
        camera.InvokeJoystickMovePerformed(new Vector2(MathF.Cos(seconds * 0.9f), MathF.Sin(seconds * 1.3f)) * FullStick);
    }
}
