namespace Quenvell.Game;

/// <summary>How a feature says in its installer what a click on one of its objects in the world does.</summary>
public static class PickingBindings
{
    /// <summary>For every entity with the component.</summary>
    /// <param name="bind">The installer's bindings.</param>
    /// <param name="radius">How large it is at scale 1, for who aims at it.</param>
    /// <param name="answer">The signal that a click fires; null lets the click go through.</param>
    /// <param name="height">How high its middle is, for what stands on the ground.</param>
    public static void Pick<TComponent, TSignal>(this Bindings bind, float radius, Func<TComponent, TSignal?> answer, float height = 0) where TSignal : class =>
        bind.Given<Pickable>(new Pickable<TComponent, TSignal>(radius, height, answer));

    /// <summary>For one kind of those that notice the player; the answer is told the UID.</summary>
    /// <inheritdoc cref="Pick{TComponent,TSignal}"/>
    public static void Pick<TSignal>(this Bindings bind, GameEntityTypeEnum type, float radius, Func<string, TSignal?> answer) where TSignal : class =>
        bind.Pick<GameEntityComponentData, TSignal>(radius, entity => entity.GameEntityType == type ? answer(entity.UID) : null);

    /// <summary>Lets the player fly to what he uses from nearby.</summary>
    /// <param name="bind">The installer's bindings.</param>
    /// <param name="height">Of what stands there.</param>
    /// <param name="share">Of the radius in which it is used, so much is seen as its ground.</param>
    /// <param name="before">He stops so far before its middle, as a share of the same, so that he doesn't hide what stands there.</param>
    public static void PickToFly<TComponent>(this Bindings bind, float height, float share = 1, float before = 0) =>
        bind.Given<Pickable>(new PickablePlace<TComponent>(height, share, before));
}
