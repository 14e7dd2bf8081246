namespace Quenvell.Data;

public sealed class LoadingScreenTipSO : IConfigurationAsset
{
    public string Tip { get; set; } = "";
}
