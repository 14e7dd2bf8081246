namespace Corvamere.Engine;

/// <summary>Binds the services of the engine that every game needs.</summary>
internal sealed class EngineInstaller(ApplicationOptions options, ContentFiles files) : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Given(options.Clock);
        bind.Given(options.Logging);
        bind.Given(options.Audio);
        bind.Given(files);
        bind.Given(ContentTypes.Of([typeof(EngineInstaller).Assembly, .. options.ContentAssemblies]));
        bind.Given(new SeededRandom((uint)options.Clock.GetUtcNow().Ticks));
        bind.Single<GameTime>();
        bind.Single<Waits>();
        bind.Single<SignalBus>();
        bind.Single<Styles>();
        bind.Single<TemplateReader>();
        bind.Single<Templates>();
        bind.Single<Configurations>();
        bind.Single<Injector>();
        bind.Single<Scenes>();
        bind.Single<Atlas>();
        bind.SingleWithInterfaces<Canvases>();
        bind.SingleWithInterfaces<CanvasPointer>(); // Before the game's input, so that actions never see what the interface takes.
        bind.SingleWithInterfaces<KeyPointer>();
        bind.SingleWithInterfaces<InputMaps>();
        bind.Single<AudioLibrary>();
        bind.SingleWithInterfaces<AudioMixer>();
        bind.SingleWithInterfaces<Tweens>();
        bind.Single<World>();
        bind.SingleWithInterfaces<TransformMemory>();
        bind.SingleWithInterfaces<FixedStep>();
        bind.SingleWithInterfaces<PhysicsSystem>();
        bind.SingleWithInterfaces<ProximitySystem>();
        bind.Single<ProximityGrid>();
        bind.SingleWithInterfaces<WorldSystems>();
        bind.SingleWithInterfaces<NewTransforms>();
        bind.Single<RenderAssets>();
    }
}
