namespace Quenvell.Data;

/// <summary>What a dialogue can give.</summary>
public enum DialogueTriggerEnum
{
    GiveResource = 0,
    GiveXP = 1,
}
