namespace Quenvell.Game;

/// <summary>The lesson skips this button if the player has already gathered everything that the star left.</summary>
internal sealed class StarCoreGatherButton(SpaceMediator space) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.StarCoreCollectAll;

    public bool IsKnown => space.ShownStar is { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: 0 };
}
