namespace Quenvell.Game;

public sealed class EntityAnimationsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<MoveAnimationSystem>();
        bind.SingleWithInterfaces<RotateAnimationSystem>();
        bind.SingleWithInterfaces<SimpleAnimationSystem>();
    }
}
