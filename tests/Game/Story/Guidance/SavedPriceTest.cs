/*
 * Checks that the game warns a player who saves for a larger universe before they spend those
 * savings, and holds back advice that would cost them. The constructor chooses that project, fills
 * the stock and adds a hundred planets to raise prices. The tests then open windows at a stellar
 * remnant or ask for errands, and compare what is offered before and after a change in the stock.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

/// <summary>A player who saves for a larger universe isn't tempted to spend much of it on something else.</summary>
public sealed class SavedPriceTest : IDisposable
{
    private const string Warning = "You are saving nucleons for \"Grow the universe\"";

    private readonly PlayerAtRemnant _player = new(StructureTypeEnum.WhiteDwarf, BegunStory.Told);

    public SavedPriceTest()
    {
        var (area, ends) = (Game.Get<PlayableAreaManager>(), Game.Get<LooseEnds>());
        // One level below the highest, so there is exactly one more level to save for.
        area.SetStructureLevel(area.MaxStructureLevel - 1);
        ends.Choose(ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForUniverse));
        foreach (var resource in (ReadOnlySpan<ResourceTypeEnum>)[Nucleon, Silicon, Oxygen]) Game.Pay(resource, 400_000);
        for (var planet = 0; planet < 100; planet++) // Prices grow with them.
            _player.Planets.GetDataFromSave().Add(new PlanetData { UID = $"{planet}", CurrentPlanetState = PlanetStateEnum.Production });
        Game.Play(2);
    }

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_planet_is_made_of_something_else_unless_the_player_chooses_otherwise()
    {
        var window = _player.Open(new PlanetConfigurationWindowSignal { UID = _player.Slot!.UID, PlanetType = StructureTypeEnum.PlanetRocky1 });
        var note = window.Find<Label>("LayerNote");
        Assert.NotEqual(Warning, note.Text);
        // The first tab stands for a material that the player is saving, so the note turns into
        // the warning only after this deliberate choice.
        Game.Do(() => window.GetInChildren<TabBar>()!.Select(0));
        Assert.Equal(Warning, note.Text);
    }

    [Fact]
    public void A_planet_is_not_recommended_for_what_the_player_will_have_sooner_without_it()
    {
        _player.Finish();
        Game.Play(61); // The income is estimated once a minute.
        var needed = Game.Get<PlayableAreaManager>().NextLevelRequirements[Iron];
        // Half the iron leaves 500k to find, so a planet that yields iron is still worth
        // recommending.
        Game.Pay(Iron, needed / 2);
        Assert.Equal("<color=Gold>You still need 500k iron</color>", TellUse());
        // Tops the stock up to 10 below the need. So little comes in sooner than a planet would
        // pay off, and the recommendation disappears.
        Game.Pay(Iron, needed - 10 - Game.Owned(Iron));
        Assert.Equal("", TellUse());

        string TellUse()
        {
            Game.Play(2);
            var cards = _player.Open(new PlanetTypeSelectWindowSignal { UID = _player.Slot!.UID }).GetAllInChildren<ChoiceCard>();
            return cards.First(static card => card.Object.Find<Label>("Name").Text == "Ferrum Core").Object.Find<Label>("Terms").Text;
        }
    }

    [Fact]
    public void Nothing_leads_to_the_core_of_a_star_that_could_only_become_something_dear()
    {
        var core = Game.Get<StarMediator>().GetDataFromSave(_player.BuildStar("core", new Vector3(900, 0, 0)))!;
        (core.StarType, core.CurrentStarState) = (StructureTypeEnum.StarPopulationIIBlueStraggler, StarStateEnum.StarCore);
        core.PersistentParticlesToCollect.Clear();
        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.False(LeadsToCore());
        // With a million more nucleons the dear remnant no longer endangers the savings, and the
        // same core becomes a goal.
        Game.Pay(Nucleon, 1_000_000);
        Game.Play(2);
        Assert.True(LeadsToCore());

        bool LeadsToCore() => Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CollectStarCore)).Exists(goal => goal.Star == core);
    }
}
