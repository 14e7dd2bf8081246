namespace Quenvell.Game;

/// <summary>Makes a feature's objects react to clicks. Used in the installers of features.</summary>
public static class PickingBindings
{
    /// <summary>Makes the player fly to an object that is used from nearby.</summary>
    /// <param name="height">Height of the object.</param>
    /// <param name="share">Radius of the clickable ground, as a share of the radius in which the object is used.</param>
    /// <param name="before">How far before the middle the flight ends, as a share of the clickable radius, so that the pilot doesn't hide it.</param>
    public static void PickToFly<TComponent>(this Bindings bind, float height, float share = 1, float before = 0) =>
        bind.Given<Pickable>(new PickablePlace<TComponent>(height, share, before));
}
