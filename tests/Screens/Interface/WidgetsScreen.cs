namespace Quenvell.Screens;

/// <summary>The ready-made parts of windows, with the icons of all resources.</summary>
public sealed class WidgetsScreen : IScreen
{
    public void Binds(Bindings bind) => bind.Single<WidgetsShowcase>();
}
