namespace Quenvell.Main;

/// <summary>What the loading screen can tell.</summary>
public sealed class LoadingScreenTips
{
    public List<LoadingScreenTipSO> Tips { get; set; } = [];
}
