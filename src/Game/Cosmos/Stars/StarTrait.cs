namespace Quenvell.Game;

/// <summary>In what the stars of one kind differ.</summary>
public enum StarTrait
{
    Tint,
    Lean,
    Gas,
    Turn,
    Lanes,
    Dust,
}
