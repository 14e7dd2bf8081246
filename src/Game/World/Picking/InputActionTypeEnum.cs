namespace Quenvell.Game;

/// <summary>What picking a graviton asks for.</summary>
public enum InputActionTypeEnum
{
    Collect = 0,
    OpenUI = 1,
}
