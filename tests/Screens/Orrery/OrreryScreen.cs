namespace Quenvell.Screens;

/// <summary>The model around the singularity, and how the first light of the real universe carries it away.</summary>
public sealed class OrreryScreen : IScreen
{
    public void Binds(Bindings bind)
    {
        bind.Given(new NewGameSO());
        bind.Single<RunningGame>();
        bind.Single<OrreryShowcase>();
    }
}
