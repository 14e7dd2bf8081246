/*
 * Registers the catalogue, the wallet with its helpers, the windows and the signals of resources.
 * Its two missions are fed by the wallet's signals: one counts what is gained, the other what is
 * spent.
 */
namespace Quenvell.Game;

public sealed class ResourcesInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ResourcesDetailsSO>("Resources/ResourcesDetailsSO");
        bind.Single<ResourcesMediator>();
        bind.Single<ResourceDiscovery>();
        bind.Single<WalletNews>();
        bind.Single<ResourcesManager>();
        bind.Single<HudBalances>();
        bind.Single<BalancePlaces>();
        bind.Hud(HudPlaceEnum.Wallet, "Resources/ResourcesButton.xml", order: -1); // Before the balances, so that a new one doesn't push it aside.
        bind.Window("Resources/ResourcesContainerWindow.xml");
        bind.Window<ResourceDetailsWindowSignal>("Resources/ResourceDetailsWindow.xml");
        // A change counts only if its amounts add up to more than 0: with +5 and -2 the sum is 3,
        // so a mission for the first resource gets 5. The sum is taken as long because a sum of
        // int throws on overflow.
        bind.Mission<ResourcesSignal>(MissionTypeEnum.ResourceType, static (mission, signal) =>
            signal.Resources.Values.Sum(static amount => (long)amount) > 0 ? signal.Resources.GetValueOrDefault(mission.TargetMissionResourceType) : 0);
        // Expenses arrive as negative amounts, so -30 counts as 30 and a gain as 0.
        bind.Mission<SpendResourcesDailyTaskSignal>(
            MissionTypeEnum.Spend, static (mission, signal) => Math.Max(0, -signal.Resource.GetValueOrDefault(mission.TargetMissionResourceType)));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ResourceSignal>();
        signals.Declare<ResourcesSignal>();
        signals.Declare<BonusResourceSignal>();
        signals.Declare<BonusResourcesSignal>();
        signals.Declare<UpdateResourceViewsSignal>(optional: true);
        signals.Declare<ResourceDetailsWindowSignal>();
    }
}
