namespace Quenvell.Screens;

/// <summary>The interface in the world: a label on the ground, a button that faces the camera, and a billboard over a place.</summary>
public sealed class WorldLabelsScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Single<RunningGame>();
        bind.Single<WorldLabelsShowcase>();
    }
}
