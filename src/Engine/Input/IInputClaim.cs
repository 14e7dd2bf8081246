namespace Corvamere.Engine;

/// <summary>Something in front of the world that takes input for itself, such as the interface. Actions don't see input that was taken.</summary>
public interface IInputClaim
{
    /// <summary>Returns whether a press at this position is kept from the world.</summary>
    bool TakesPointer(Vector2 position) => false;

    /// <summary>Returns whether a turn of the wheel at this position is kept from the world.</summary>
    bool TakesWheel(Vector2 position) => TakesPointer(position);

    /// <summary>Whether a press that was taken goes to the world from this tick on, because it is dragged or held. Actions now see it.</summary>
    bool GivesPress => false;

    bool TakesKeys => false;
}
