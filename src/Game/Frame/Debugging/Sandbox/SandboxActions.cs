/*
 * Offers debug actions that show single effects near the pilot or write samples to the log. Bind
 * registers this class and its buttons, then lets StarTrial, StringTrial and ParticleLoad add
 * theirs to the same group. The actions share no changing state of their own. They reach the game
 * by spawning entities, firing signals or creating scene objects, and Pilot tells them where.
 */
namespace Quenvell.Game;

/// <summary>Actions of the debug menu that show single parts of the game.</summary>
internal sealed class SandboxActions(
    World world, GameTime time, RenderAssets assets, Scenes scenes, Templates templates, CameraManager cameras, Waits waits, Lifetime lifetime,
    SignalBus signalBus, ILogger<SandboxActions> logger)
{
    private const string Group = "Sandbox";
    private const string Followers = "Followers";

    private static readonly Vector3 BesidePilot = new(14, 6, 0);
    private static readonly Vector3 BehindPilot = new(0, 8, 18);

    /// <summary>
    /// Read anew at each use, so things appear where the pilot is at the time of the press.
    /// </summary>
    private Vector3 Pilot => world.PlayerPlace();

    public static void Bind(Bindings bind)
    {
        bind.Single<SandboxActions>();
        bind.Debug<SandboxActions>(Group, "Something alive", static sandbox => sandbox.MakeSomethingAlive());
        bind.Debug<SandboxActions>(Group, "Followers", static sandbox => sandbox.ToggleFollowers());
        bind.Debug<SandboxActions>(Group, "Equation's effect", static sandbox => sandbox.PlayEquation());
        bind.Debug(Group, "Cover the screen", static () => new TransitionFadeoutStartSignal());
        bind.Debug<SandboxActions>(Group, "Zoom out and in", static sandbox => sandbox.ZoomOut());
        bind.Debug<SandboxActions>(Group, "Log formats", static sandbox => sandbox.LogFormats());
        // The function builds a new signal and dictionary on each press, so no press shares its
        // damage list with another.
        bind.Debug(Group, "Hydrogen hits", static () => new ParticleDamageSignal(new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Hydrogen] = 5 }));
        StarTrial.Bind(bind, Group);
        BindEquipment(bind);
        StringTrial.Bind(bind, Group);
        ParticleLoad.Bind(bind, Group);
    }

    private static void BindEquipment(Bindings bind)
    {
        const EquipmentTypeEnum jetpack = EquipmentTypeEnum.Jetpack;
        // Owning and borrowing differ only in the last argument, 0 here and a minute in seconds
        // for the loan.
        bind.Debug<PlayerEquipmentManager>(Group, "Own a jetpack", static equipment => equipment.GrantAvailableEquipment(jetpack, 0));
        bind.Debug<PlayerEquipmentManager>(
            Group, "Borrow a jetpack", static equipment => equipment.GrantAvailableEquipment(jetpack, TimeUtils.SecondsInMinute));
        bind.Debug<PlayerEquipmentManager>(Group, "Lose the jetpack", static equipment => equipment.RevokeAvailableEquipment(jetpack));
        bind.Debug<PlayerEquipmentManager>(Group, "Put it on", static equipment => equipment.SetItemEquipped(jetpack));
        // Clears the slot and not a given item, so it takes off whatever is worn on the back.
        bind.Debug<PlayerEquipmentManager>(Group, "Take it off", static equipment => equipment.ClearEquippedSlot(PlayerCharacterEquipmentSlotTypeEnum.Back));
    }

    /// <summary>
    /// Creates an animated object with a sound and one that faces the camera, both near the pilot. They stay until the player leaves the layer.
    /// </summary>
    private void MakeSomethingAlive()
    {
        // Spawning is only recorded here and carried out at the start of the simulation, so the
        // entities don't exist yet when this method returns.
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        // Both places are worked out once, since the first is used for the movement as well as the
        // Transform and the two must agree.
        var (restless, watcher) = (Pilot + BesidePilot, Pilot + BehindPilot);
        commands.Spawn(
            Solid("Gravitons/Graviton")
                .With(new RotateAnimationComponentData(Vector3.UnitY, 2))
                .With(new MoveAnimationComponentData(new Vector3(0, 0, 12), 3, restless))
                .With(new EntityDoScaleAnimationComponentData(0.1f, 1, time.Elapsed, 2))
                .With(new AudioComponentData(AudioClipTypeEnum.CollectSound, 0.25f)),
            new Transform(restless, 0.1f));
        commands.Spawn(Solid("Civilizations/AmmoniaSwarmers").With<CameraOrientComponentData>(), new Transform(watcher, 4));

        // Gives both objects the component for the cleanup of a layer. Without it they would lack
        // what ties them to the layer.
        EntityTemplate Solid(string mesh) =>
            new EntityTemplate().With(new Shown(assets.Material("Rendering/Solid"), assets.Mesh(mesh))).With<LayerCleanupComponentData>();
    }

    /// <summary>Adds or removes two lights. One moves on a circle around the middle of the world, on the pilot's side, and the other follows it.</summary>
    private void ToggleFollowers()
    {
        // Without a running game scene there is nothing to attach the lights to, so the press does
        // nothing.
        if (scenes.Find(nameof(SceneTypeEnum.Game)) is not { } game) return;
        // The lights are recognised by name alone. The object made from the template must be
        // called "Followers", or a second press would add another pair.
        if (game.Find(Followers) is { } followers) followers.Destroy();
        else templates.Create("Debugging/Followers.xml", game);
    }

    private void PlayEquation()
    {
        logger.LogInformation("Playing equations");
        signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.BuildSphere, Place = Pilot });
    }

    private void ZoomOut() => waits.Start(async () =>
    {
        var near = cameras.CameraDistance;
        // Both distances are fixed before the first zoom changes the camera, so the way back ends
        // where it began: 20 goes to 35 and returns to 20.
        var far = cameras.CameraDistance * 1.75f;
        signalBus.Fire(new ZoomSignal { StartValue = near, EndValue = far, Duration = 1.5f });
        // The wait starts together with the zoom of 1.5 seconds, so the far view stays for about
        // 3.7 seconds.
        await waits.Seconds(5.2, lifetime);
        signalBus.Fire(new ZoomSignal { StartValue = far, EndValue = near, Duration = 0.75f });
    });

    private void LogFormats()
    {
        // The samples cover different units: one minute, then 1 hour 1 minute 1 second, the same
        // with a day added, and 11 days 13:46:40.
        foreach (var seconds in (int[])[60, 3661, 90_061, 1_000_000])
        {
            logger.LogInformation(
                "{Seconds}: {Short}, {Full}, {Colons}", seconds, TimeUtils.ToShortFormattedTime(seconds), TimeUtils.ToFullFormattedTime(seconds),
                TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(seconds));
        }

        // Runs from a number below a thousand through thousands and millions to 30 trillion, so
        // that different sizes can be compared in the log.
        foreach (var number in (double[])[60, 1234, 5_678_901, 3e13]) logger.LogInformation("{Number}: {Short}", number, NumberUtils.ToShortScale(number));
    }
}
