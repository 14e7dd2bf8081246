using Autofac;

namespace Corvamere.Engine;

/// <summary>The top of one loaded scene, with the container that its objects take their services from.</summary>
internal sealed class SceneRoot(ILifetimeScope scope, Injector injector) : SceneObject
{
    public ILifetimeScope Scope { get; } = scope;

    public Injector Injector { get; } = injector;
}
