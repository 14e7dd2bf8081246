namespace Corvamere.Engine;

/// <summary>Something that lies over the world and keeps input for itself, such as the interface. Actions hear nothing of what it takes.</summary>
public interface IInputClaim
{
    /// <summary>Whether a press there is not meant for the world.</summary>
    bool TakesPointer(Vector2 position) => false;

    /// <summary>The press that it took has become one on the world in this tick, as it is dragged or held. From now on the actions hear of it.</summary>
    bool GivesPress => false;

    /// <summary>Whether somebody is typing.</summary>
    bool TakesKeys => false;
}
