namespace Corvamere.Engine;

/// <summary>Something in front of the world that takes input for itself, such as the interface. Actions don't see input that was taken.</summary>
public interface IInputClaim
{
    /// <summary>Returns whether presses and the wheel at this position are kept from the world.</summary>
    bool TakesPointer(Vector2 position) => false;

    bool TakesKeys => false;
}
