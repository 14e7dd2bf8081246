namespace Quenvell.Game;

/// <summary>What a click on a graviton does.</summary>
public enum InputActionTypeEnum
{
    Collect = 0,
    OpenUI = 1,
}
