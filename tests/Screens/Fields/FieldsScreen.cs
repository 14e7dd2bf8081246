namespace Quenvell.Screens;

/// <summary>All forms of gravity and gluon fields in all their states.</summary>
public sealed class FieldsScreen : IScreen
{
    public void Binds(Bindings bind) => bind.Single<FieldsShowcase>();
}
