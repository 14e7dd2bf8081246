namespace Quenvell.Game;

/// <summary>The lesson skips this button if the player has already gathered everything that the star left.</summary>
internal sealed class StarCoreGatherButton(SolarSystemController systems) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.StarCoreCollectAll;

    public bool IsKnown => systems.ShownStar is { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: 0 };
}
