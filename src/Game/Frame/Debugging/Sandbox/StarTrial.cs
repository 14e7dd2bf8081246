namespace Quenvell.Game;

/// <summary>Shows the newest star and simulates its heat, without a flight to it.</summary>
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

    /// <summary>Sends the damage signal as if the pilot had come close to the newest star or left it.</summary>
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
