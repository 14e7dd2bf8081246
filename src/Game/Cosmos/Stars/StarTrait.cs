namespace Quenvell.Game;

/// <summary>What differs between stars of one type.</summary>
public enum StarTrait
{
    Tint,
    Lean,
    Gas,
    Turn,
    Lanes,
    Dust,
}
