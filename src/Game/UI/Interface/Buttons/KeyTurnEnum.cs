namespace Quenvell.UI;

/// <summary>Which of several buttons the keys press.</summary>
public enum KeyTurnEnum
{
    /// <summary>Only if there is no other one, not even one that can't be used now.</summary>
    Spare,

    /// <summary>After all others that can be used.</summary>
    Last,
    Usual,

    /// <summary>Before all others, such as a reward that waits, or what somebody is waiting for.</summary>
    First,
}
