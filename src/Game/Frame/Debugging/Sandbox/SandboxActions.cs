namespace Quenvell.Game;

/// <summary>Lets developers try out single things of the game.</summary>
internal sealed class SandboxActions(
    World world, GameTime time, RenderAssets assets, StarMediator stars, SignalBus signalBus, ILogger<SandboxActions> logger)
{
    private static readonly Vector3 BesidePilot = new(14, 6, 0);

    public static void Bind(Bindings bind)
    {
        const string group = "Sandbox";
        bind.Single<SandboxActions>();
        bind.Debug<SandboxActions>(group, "Something alive", static sandbox => sandbox.MakeSomethingAlive());
        bind.Debug<SandboxActions>(group, "Log formats", static sandbox => sandbox.LogFormats());
        bind.Debug(group, "Hydrogen hits", static () => new ParticleDamageSignal(new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Hydrogen] = 5 }));
        bind.Debug(group, "Galaxy sector", static () => new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.GalaxySector, GUID = GalaxySectorData.FirstUID });
        bind.Debug<SandboxActions>(group, "Solar system", static sandbox => sandbox.ShowNewestStar());
        foreach (var operation in Enum.GetValues<PlayerEquipmentOperationTypeEnum>())
        {
            if (operation == PlayerEquipmentOperationTypeEnum.None) continue;
            bind.Debug(group, $"{operation} jetpack", () => new PlayerEquipmentOperationSignal
            {
                PlayerEquipmentOperationType = operation, EquipmentType = EquipmentTypeEnum.Jetpack, GrantTime = TimeUtils.SecondsInMinute,
            });
        }
    }

    /// <summary>It grows, turns and sounds beside the pilot, until he leaves the layer.</summary>
    private void MakeSomethingAlive()
    {
        var place = world.Get<Transform>(world.Singleton<PlayerCharacterComponentData>().Entity).Position + BesidePilot;
        var thing = new EntityTemplate()
            .With(Shown.Solid(assets.Material("Rendering/Solid"), assets.Mesh("Gravitons/Graviton")))
            .With(new RotateAnimationComponentData(Vector3.UnitY, 2))
            .With(new EntityDoScaleAnimationComponentData(0.1f, 1, time.Elapsed, 2))
            .With(new AudioComponentData(AudioClipTypeEnum.CollectSound, 0.25f))
            .With<LayerCleanupComponentData>();
        world.Commands(PlaybackPoint.BeginSimulation).Spawn(thing, new Transform(place, 0.1f));
    }

    private void ShowNewestStar()
    {
        if (stars.GetDataFromSave() is [.., var star])
            signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star.StarUID });
    }

    private void LogFormats()
    {
        foreach (var seconds in (int[])[60, 3661, 90_061, 1_000_000])
        {
            logger.LogInformation(
                "{Seconds}: {Short}, {Full}, {Colons}", seconds, TimeUtils.ToShortFormattedTime(seconds), TimeUtils.ToFullFormattedTime(seconds),
                TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(seconds));
        }

        foreach (var number in (double[])[60, 1234, 5_678_901, 3e13]) logger.LogInformation("{Number}: {Short}", number, NumberUtils.ToShortScale(number));
    }
}
