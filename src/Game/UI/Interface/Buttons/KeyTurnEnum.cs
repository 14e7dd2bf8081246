namespace Quenvell.UI;

/// <summary>Which of several buttons the keys press.</summary>
public enum KeyTurnEnum
{
    /// <summary>Only if there is no other one.</summary>
    Spare,

    /// <summary>After all others.</summary>
    Last,
    Usual,

    /// <summary>Before all others, such as a reward that waits, or what somebody is waiting for.</summary>
    First,
}
