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
        bind.Single<Canvases>();
        bind.Single<CanvasPointer>(); // Before the game's input, so that actions never see what the interface takes.
        bind.Single<InputMaps>();
        bind.Single<AudioLibrary>();
        bind.Single<AudioMixer>();
        bind.Single<Tweens>();
        bind.Single<World>();
        bind.Single<TransformMemory>();
        bind.Single<FixedStep>();
        bind.Single<PhysicsSystem>();
        bind.Single<ProximitySystem>();
        bind.Single<ProximityGrid>();
        bind.Single<WorldSystems>();
        bind.Single<NewTransforms>();
        bind.Single<RenderAssets>();
    }
}
