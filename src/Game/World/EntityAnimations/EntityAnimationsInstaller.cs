/*
 * Binds the three systems that animate transforms; their After attributes, not this list, state
 * their order.
 */
namespace Quenvell.Game;

public sealed class EntityAnimationsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<MoveAnimationSystem>();
        bind.Single<RotateAnimationSystem>();
        bind.Single<SimpleAnimationSystem>();
    }
}
