namespace Quenvell.Game;

/// <summary>A figure about the game grows, or shrinks.</summary>
public sealed class UpdateStatManagerSignal
{
    public StatTypeEnum StatTypeEnum;

    public float Value;
}
