/*
 * Registers the services, windows and missions of civilizations, and declares the signals they run
 * on. Each of the four signals that a window or mission is bound to in Binds is also declared in
 * DeclareSignals, so a new one needs an entry in both.
 */
namespace Quenvell.Game;

public sealed class CivilizationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<CivilizationsSO>("Civilizations/CivilizationsSO");
        bind.Single<CivilizationMediator>();
        bind.Single<CivilizationManager>();
        bind.Single<CivilizationConditions>();
        bind.Single<SettlementPainter>();
        bind.Window<CivilizationConfigurationWindowSignal>("Civilizations/CivilizationConfigurationWindow.xml");
        bind.Window<CivilizationDetailsWindowSignal>("Civilizations/CivilizationDetailsWindow.xml");
        // The first function counts the civilizations already in the save, whichever signal
        // founded them; the second gives 1 whatever its arguments.
        bind.Mission<CreateCivilizationSignal, CivilizationManager>(
            MissionTypeEnum.CreateCivilization, static (_, civilizations) => civilizations.GetDataFromSave().Count, static (_, _, _) => 1);
        bind.Mission<RequiredCivilizationTaskSignal>(MissionTypeEnum.CivilizationTask);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateCivilizationSignal>();
        signals.Declare<RequiredCivilizationTaskSignal>();
        signals.Declare<CivilizationConfigurationWindowSignal>();
        signals.Declare<CivilizationDetailsWindowSignal>();
    }
}
