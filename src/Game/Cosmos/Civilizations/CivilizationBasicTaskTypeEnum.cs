namespace Quenvell.Game;

/// <summary>What a civilization asks for.</summary>
public enum CivilizationBasicTaskTypeEnum
{
    None = 0,
    Delivery = 1,
}
