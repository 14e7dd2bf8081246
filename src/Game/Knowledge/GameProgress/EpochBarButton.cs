namespace Quenvell.Game;

/// <summary>Who has poured something into the first epoch needs nobody to show him the history of the universe.</summary>
internal sealed class EpochBarButton(GameProgressManager progress) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.EpochBar;

    public bool IsKnown => progress.GetProgressPercentByLayer(GameProgressLayerTypeEnum.Quark) > 0;
}
