/*
 * Registers what the collection tables need, in two lifetimes. Binds sets up what exists
 * independently of a shown table, and hands a nested installer to the table scene for the painter
 * and the pointer input. DeclareSignals lists the messages through which these parts talk: input
 * reports swipes and taps, the camera turns a tap into a place, and unlocks and claims reach the
 * manager.
 */
namespace Quenvell.Game;

public sealed class PhysicsTableInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<BosonsConfigurationSO>("PhysicsTables/BosonsConfigurationSO");
        // Bound here and not for the scene, because finds must be recorded while no table is
        // shown.
        bind.Single<PhysicsTableManager>();
        bind.Single<TableMaps>();
        bind.SingleAs<PhysicsTableScene, IFeatureScene>();
        // The key is the enum member's name, so the binding follows a renaming of that member.
        bind.ForScene(nameof(SceneTypeEnum.PhysicsTable), new SceneInstaller());
        bind.Window("PhysicsTables/PhysicsTablePickerWindow.xml");
        bind.Window<MendeleevElementDetailsWindowSignal>("PhysicsTables/MendeleevElementDetailsWindow.xml");
        bind.Window<IsotopeElementDetailsWindowSignal>("PhysicsTables/IsotopeElementDetailsWindow.xml");
        bind.Window<BosonElementDetailsWindowSignal>("PhysicsTables/BosonElementDetailsWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "PhysicsTables/PhysicsTablesButton.xml", order: 40);
        // These entries send the signal from which the manager takes the current table, so Table
        // must be set along with State.
        bind.Debug("Places", "Elements", static () => new PhysicsTableSceneSignal { State = true, Table = PhysicsTableTypeEnum.MendeleevTable });
        bind.Debug("Places", "Isotopes", static () => new PhysicsTableSceneSignal { State = true, Table = PhysicsTableTypeEnum.IsotopeTable });
        bind.Debug("Places", "Particles", static () => new PhysicsTableSceneSignal { State = true, Table = PhysicsTableTypeEnum.BosonTable });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PhysicsTableSceneSignal>();
        signals.Declare<UnlockResourceSignal>();
        signals.Declare<UnlockBosonSignal>();
        signals.Declare<UnlockIsotopeSignal>();
        signals.Declare<ClaimResourceRewardsSignal>();
        signals.Declare<ClaimBosonRewardsSignal>();
        signals.Declare<ClaimIsotopeRewardsSignal>();
        signals.Declare<PhysicsTableSwipeSignal>();
        signals.Declare<PhysicsTableTapSignal>();
        signals.Declare<OpenElementInfoSignal>();
        signals.Declare<RevealParticleInPhysicsTableStateSignal>();
        signals.Declare<MendeleevElementDetailsWindowSignal>();
        signals.Declare<IsotopeElementDetailsWindowSignal>();
        signals.Declare<BosonElementDetailsWindowSignal>();
        // Unlike the reward signals above, which ask the manager to record a claim, these three
        // tell that one was already paid.
        signals.Declare<MendeleevClaimSignal>();
        signals.Declare<IsotopeClaimSignal>();
        signals.Declare<BosonClaimSignal>();
        signals.Declare<MendeleevClaimAllSignal>();
        signals.Declare<IsotopeClaimAllSignal>();
        signals.Declare<BosonClaimAllSignal>();
    }

    /// <summary>Services that exist only while a table is shown.</summary>
    private sealed class SceneInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind)
        {
            bind.Single<TablePainter>();
            // Its constructor hooks into the tap action and Dispose unhooks it, so its lifetime
            // decides when presses become table signals.
            bind.Single<PhysicsTableInputController>();
        }
    }
}
