/*
 * Checks civilizations on a planet at a remnant: what their window lists, whether the planet is
 * found again after a visit to another system, and how often a wish can be paid. PlayerAtRemnant
 * settles the planet or founds the town, and the tests then act through signals or
 * CivilizationManager.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class CivilizationTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_second_tab_shows_what_a_civilization_needs()
    {
        var planet = _player.Settle();
        var window = _player.Open(new PlanetProductionWindowSignal { UID = planet.UID });
        var cycle = Assert.Single(Civilizations.GetCycles());
        Assert.Equal(cycle.Yield.Keys, Shown());

        // The same window lists the yield on its first tab and the cost on this one, so Shown has
        // to search again after the change.
        window.GetInChildren<TabBar>()!.Select(1);
        Assert.Equal(cycle.Cost.Keys, Shown());

        // The section of the planet itself comes first, if there is one.
        IEnumerable<ResourceTypeEnum> Shown() => window.GetAllInChildren<Section>()
            .Last(static section => section.Object.ActiveInTree).Rows.Rows.Select(static row => row.Get<IconTextBox>()!.ResourceType);
    }

    [Fact]
    public void A_solar_system_without_planets_is_shown_while_civilizations_live_elsewhere()
    {
        _player.Settle();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        // No planet belongs to this UID, while the settled one still exists in its own system.
        Game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = "another" });
        Game.Play(3);
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        _player.Enter();
        Assert.NotNull(Game.Get<PlanetMediator>().GetCurrentPlanetPosition(_player.Slot!.UID));
    }

    [Fact]
    public void A_wish_is_paid_once_until_it_comes_again()
    {
        var town = _player.FoundTown().UID;
        var before = Game.Owned(StarCore);
        Game.Pay(Iron, 2_040);
        Game.Do(() => Civilizations.Grant(town, 1));
        // The second grant has no effect: 2,040 iron less one price of 2,000 leaves 40, and the 10
        // cores come once.
        Game.Do(() => Civilizations.Grant(town, 1));
        Assert.Equal((40, before + 10), (Game.Owned(Iron), Game.Owned(StarCore)));

        _player.Restart();
        Game.Pay(Iron, 2_000);
        // Still refused although the player can pay again, so the restart has kept the wish as
        // granted.
        Game.Do(() => Civilizations.Grant(town, 1));
        Assert.Equal(2_040, Game.Owned(Iron));
        // Ends the wait of this very wish, whose timer is named by town and number. After that the
        // same call takes 2,000 iron again.
        Game.Fire(new SpeedUpTimeSignal { Guid = CivilizationManager.TaskTimer(town, 1), Id = CompletedActionTypeEnum.CivilizationBasicTask });
        Game.Do(() => Civilizations.Grant(town, 1));
        Assert.Equal(40, Game.Owned(Iron));
    }
}
