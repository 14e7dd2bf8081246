namespace Quenvell.Main;

public sealed class LoadingScreenTips
{
    public List<LoadingScreenTipSO> Tips { get; set; } = [];
}
