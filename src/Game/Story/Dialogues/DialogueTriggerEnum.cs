namespace Quenvell.Data;

/// <summary>Rewards that a dialogue can give.</summary>
public enum DialogueTriggerEnum
{
    GiveResource = 0,
    GiveXP = 1,
}
