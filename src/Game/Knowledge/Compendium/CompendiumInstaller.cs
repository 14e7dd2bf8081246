/*
 * Registers the compendium's settings, window, button, debug entry and lesson, and declares its
 * two signals. CompendiumWindowSignal opens the window at a page, while BurgerCompendiumSignal
 * turns the page through CompendiumWindowController.
 */
namespace Quenvell.Game;

public sealed class CompendiumInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<CompendiumSO>("Compendium/CompendiumSO");
        bind.Window<CompendiumWindowSignal>("Compendium/CompendiumWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "Compendium/CompendiumButton.xml", order: 20);
        bind.Debug("Places", "Compendium", static () => new CompendiumWindowSignal
        {
            CompendiumTypeEnum = CompendiumTypeEnum.Nucleon,
            CompendiumSectionType = CompendiumSectionTypeEnum.Bossons,
        });
        // Makes the introduction due once the automation quest is claimed.
        bind.TutorialReason<CompendiumLessons>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CompendiumWindowSignal>();
        signals.Declare<BurgerCompendiumSignal>();
    }
}
