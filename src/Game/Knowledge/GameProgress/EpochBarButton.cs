namespace Quenvell.Game;

/// <summary>The bar that leads to the epochs. A player who has filled a part of the first epoch needs no lesson about it.</summary>
internal sealed class EpochBarButton(GameProgressManager progress) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.EpochBar;

    public bool IsKnown => progress.GetProgressPercentByLayer(GameProgressLayerTypeEnum.Quark) > 0;
}
