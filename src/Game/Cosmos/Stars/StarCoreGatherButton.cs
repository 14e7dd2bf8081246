namespace Quenvell.Game;

/// <summary>Who has gathered all that the star has left needn't hear how.</summary>
internal sealed class StarCoreGatherButton(SolarSystemController systems) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.StarCoreCollectAll;

    public bool IsKnown => systems.ShownStar is { CurrentStarState: StarStateEnum.StarCore, PersistentParticlesToCollect.Count: 0 };
}
