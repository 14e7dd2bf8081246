using Autofac;

namespace Corvamere.Engine;

/// <summary>The root of a loaded scene, with the container that provides the services for its objects.</summary>
internal sealed class SceneRoot(ILifetimeScope scope, Injector injector) : SceneObject
{
    public ILifetimeScope Scope { get; } = scope;

    public Injector Injector { get; } = injector;
}
