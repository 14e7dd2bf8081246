namespace Quenvell.Game;

/// <summary>How much of a resource was made and used during an absence.</summary>
internal sealed record AbsenceBalance(ResourceTypeEnum Resource, long Made, long Used)
{
    public long Gain => Made - Used;
}
