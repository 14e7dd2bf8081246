namespace Quenvell.Screens;

/// <summary>Gives what a player has who has come some way, rests at first, and then flies in turns through the middle to gather and unload.</summary>
internal sealed class HudShowcase(RunningGame game, CameraModel camera, GameTime time, SignalBus signalBus, Waits waits) : IInitializable, ITickable
{
    private const double SecondsToRest = 4;

    public void Initialize() => waits.Start(async () =>
    {
        await game.Open(withInterface: true);
        Give(ResourceTypeEnum.Quark, 12_400);
        Give(ResourceTypeEnum.Nucleon, 3_100_000);
        Give(ResourceTypeEnum.Photon, 842);
        Give(ResourceTypeEnum.Electron, 96_200);
        Give(ResourceTypeEnum.Tachyon, 18);
        signalBus.Fire(new ExperienceSignal { Experience = 900 });
    });

    public void Tick()
    {
        if (time.Elapsed < SecondsToRest) return;
        var (sin, cos) = MathF.SinCos((float)(time.Elapsed - SecondsToRest) * 0.8f);
        camera.InvokeJoystickMovePerformed(new Vector2(cos, sin) * CameraModel.FullStick);
    }

    private void Give(ResourceTypeEnum resource, double amount) => signalBus.Fire(new BonusResourceSignal { ResourceType = resource, Value = amount });
}
