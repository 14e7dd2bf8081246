namespace Quenvell.Data;

/// <summary>Whether an answer is awaited.</summary>
public enum ChatAIStateEnum
{
    None = 0,
    Process = 1,
}
