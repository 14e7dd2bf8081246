namespace Quenvell.Game;

/// <summary>Makes a feature's objects react to clicks. Used in the installers of features.</summary>
public static class PickingBindings
{
    /// <summary>Makes every entity with this component clickable.</summary>
    /// <param name="radius">Clickable radius at scale 1.</param>
    /// <param name="answer">Returns the signal for a click, or null if the object can't be clicked now.</param>
    /// <param name="height">Height of the middle at scale 1, for objects that stand on the ground.</param>
    public static void Pick<TComponent, TSignal>(this Bindings bind, float radius, Func<TComponent, TSignal?> answer, float height = 0) where TSignal : class =>
        bind.Given<Pickable>(new Pickable<TComponent, TSignal>(radius, height, answer));

    /// <summary>Makes every entity of this type clickable. The answer receives its UID.</summary>
    /// <inheritdoc cref="Pick{TComponent,TSignal}"/>
    public static void Pick<TSignal>(this Bindings bind, GameEntityTypeEnum type, float radius, Func<string, TSignal?> answer) where TSignal : class =>
        bind.Pick<GameEntityComponentData, TSignal>(radius, entity => entity.GameEntityType == type ? answer(entity.UID) : null);

    /// <summary>Makes the player fly to an object that is used from nearby.</summary>
    /// <param name="height">Height of the object.</param>
    /// <param name="share">Radius of the clickable ground, as a share of the radius in which the object is used.</param>
    /// <param name="before">How far before the middle the flight ends, as a share of the clickable radius, so that the pilot doesn't hide it.</param>
    public static void PickToFly<TComponent>(this Bindings bind, float height, float share = 1, float before = 0) =>
        bind.Given<Pickable>(new PickablePlace<TComponent>(height, share, before));
}
