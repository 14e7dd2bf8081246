namespace Quenvell.Game;

/// <summary>Changes a statistic by this value, which may be negative.</summary>
public sealed class UpdateStatManagerSignal
{
    public StatTypeEnum StatTypeEnum;

    public float Value;
}
