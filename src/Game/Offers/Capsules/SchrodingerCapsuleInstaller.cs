/*
 * Registers the capsule feature: its settings, its services, its scene, the button in the menu, a
 * mission and two debug commands. Binds ties the services together, and DeclareSignals names the
 * signals through which they talk. A request to open goes to SchrodingerCapsuleManager, which
 * answers with the scene signal if the player owns a capsule.
 */
namespace Quenvell.Game;

public sealed class SchrodingerCapsuleInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<SchrodingerCapsuleConfigurationListSO>("Capsules/SchrodingerCapsuleConfigurationListSO");
        bind.Settings<SchrodingerCapsuleBlueprintRewardsSO>("Capsules/SchrodingerCapsuleBlueprintRewardsSO");
        bind.Settings<SchrodingerCapsuleResourceRewardSO>("Capsules/SchrodingerCapsuleResourceRewardSO");
        bind.Single<SchrodingerCapsuleManager>();
        bind.Single<SchrodingerCapsuleDrops>();
        bind.SingleAs<SchrodingerCapsuleScene, IFeatureScene>();
        // The painter is bound for the opening scene alone, not for the whole game.
        bind.ForScene(nameof(SceneTypeEnum.SchrodingerCapsuleOpening), new OpeningInstaller());
        bind.Hud(HudPlaceEnum.Menu, "Capsules/CapsuleButton.xml", order: 60);
        // The first function reads the saved flag and gives 1 if a capsule was opened before. The
        // second gives 1 for a signal that removes a capsule and 0 for others, so adding capsules
        // doesn't count.
        bind.Mission<SchrodingerCapsuleOperationSignal, GameManager>(
            MissionTypeEnum.OpenSchrodingerBox,
            static (_, game) => game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen) ? 1 : 0,
            static (_, signal, _) => signal.OperationType == CollectionOperationTypeEnum.Remove ? 1 : 0);
        bind.Debug("Resources", "Capsule +1", static () => new BonusResourceSignal { ResourceType = ResourceTypeEnum.SchrodingerCapsuleBlueprint, Value = 1 });
        // Names no kind of capsule, so the manager looks for one that the player owns, and does
        // nothing if there is none.
        bind.Debug("Places", "Capsules", static () => new OpenSchrodingerCapsuleSignal());
    }

    public void DeclareSignals(SignalBus signals)
    {
        // State tells the direction: true asks for the opening scene, false for the way back.
        signals.Declare<SchrodingerCapsuleSceneSignal>();
        signals.Declare<OpenSchrodingerCapsuleSignal>();
        signals.Declare<SchrodingerCapsuleOperationSignal>();
    }

    /// <summary>Services that exist only while capsules are opened.</summary>
    private sealed class OpeningInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<CapsulePainter>();
    }
}
