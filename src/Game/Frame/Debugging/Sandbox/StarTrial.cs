namespace Quenvell.Game;

/// <summary>Lets developers see the newest star, and feel it without flying there.</summary>
internal sealed class StarTrial(StarMediator stars, SignalBus signalBus)
{
    public static void Bind(Bindings bind, string group)
    {
        bind.Single<StarTrial>();
        bind.Debug<StarTrial>(group, "Star burns", static trial => trial.BurnBy(GameEntityProximityDetectionActionTypeEnum.Enter));
        bind.Debug<StarTrial>(group, "Star cools", static trial => trial.BurnBy(GameEntityProximityDetectionActionTypeEnum.Exit));
        bind.Debug(group, "Galaxy sector", static () => new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.GalaxySector, GUID = GalaxySectorData.FirstUID });
        bind.Debug<StarTrial>(group, "Solar system", static trial => trial.Show());
    }

    /// <summary>It hurts as if the pilot were close to it.</summary>
    private void BurnBy(GameEntityProximityDetectionActionTypeEnum action)
    {
        if (stars.GetDataFromSave() is [.., var star]) signalBus.Fire(new StarDamageSignal(star.StarType, star.StarUID, action));
    }

    private void Show()
    {
        if (stars.GetDataFromSave() is [.., var star])
            signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star.StarUID });
    }
}
