/*
 * Checks what a people demands of a planet, what settling it costs, and how the lessons about it
 * follow each other. Planets come from the shared PlayerAtRemnant, and the conditions are read
 * from CivilizationConditions or met with experience and resources. The window tests go the way a
 * player does, opening the configuration window for a finished planet and then pressing its button
 * or stepping through its lesson.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class SettlingTest : IDisposable
{
    private readonly PlayerAtRemnant _player = new();

    private PlayedGame Game => _player.Game;

    private CivilizationManager Civilizations => Game.Get<CivilizationManager>();

    public void Dispose() => _player.Dispose();

    /// <summary>
    /// Each row compares just the first condition of a people, as its text and whether it is met.
    /// Numbers in the text count from 1: a planet built after one other shows "You have 2", and
    /// category 1 also shows as 2.
    /// </summary>
    [Theory]
    [InlineData(CivilizationTypeEnum.AmmoniaSwarmers, StructureTypeEnum.PlanetGas1, 0, 0, "You need from 2 to 5 | You have 1 ", false)]
    [InlineData(CivilizationTypeEnum.AmmoniaSwarmers, StructureTypeEnum.PlanetGas1, 0, 1, "You need from 2 to 5 | You have 2 ", true)]
    [InlineData(CivilizationTypeEnum.MethanogenicArchaea, StructureTypeEnum.PlanetGas2, 0, 0, "You need Planet Gas | You have Planet Gas", true)]
    [InlineData(CivilizationTypeEnum.Ferrumcrafters, StructureTypeEnum.PlanetRocky2, 0, 0, "You need Ferrum Core Planet | You have Basalt Ridge Planet", false)]
    [InlineData(CivilizationTypeEnum.NitrateMicrophages, StructureTypeEnum.PlanetRocky2, 1, 0, "You need 2 | You have 2", true)]
    [InlineData(CivilizationTypeEnum.PhosphoBacteria, StructureTypeEnum.PlanetRocky2, 0, 0, "You need Neutron Star | You have White Dwarf", false)]
    [InlineData(CivilizationTypeEnum.SulfuricThermobionts, StructureTypeEnum.PlanetRocky2, 0, 0, "You need at least 9 | You have LEVEL", false)]
    public void Each_kind_has_wishes_of_its_own(CivilizationTypeEnum kind, StructureTypeEnum type, int category, int orbit, string text, bool isMet)
    {
        // Builds planets before the one under test, so that it comes to lie on the wanted orbit.
        for (var i = 0; i < orbit; i++) _player.Build();
        var planet = _player.Build(type, category);
        var wishes = Game.Get<CivilizationConditions>().Find(Game.Get<CivilizationsSO>().Civilizations[kind], planet);
        // The level depends on the state of the game, so it is filled in when the test runs and
        // isn't fixed in the row.
        text = text.Replace("LEVEL", $"{Game.Get<ExperienceManager>().CurrentPlayerLevel}", StringComparison.Ordinal);
        Assert.Equal((text, isMet), wishes.Select(static wish => (wish.Description, wish.IsMet)).First());
    }

    /// <summary>
    /// The press takes 20 H2S and 1,000 of the 1,100 hydrogen. The signal for a second people on
    /// the same planet must then be ignored: one settlement and one cycle remain, and no more
    /// hydrogen goes.
    /// </summary>
    [Fact]
    public void The_player_pays_for_one_civilization_on_a_planet()
    {
        var planet = _player.Finish();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        Game.Tick();
        var window = _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
        _player.Press(window.Find<Button>("Button"));
        Game.Fire(new CreateCivilizationSignal { UID = planet.UID, ParentUID = planet.ParentUID, CivilizationType = CivilizationTypeEnum.AmmoniaSwarmers });
        // The hydrogen is for the first cycle.
        Assert.Equal((0, 100), (Game.Owned(H2S), Game.Owned(Hydrogen)));
        var found = Assert.Single(Civilizations.GetDataFromSave());
        Assert.Equal((planet.UID, PlayerAtRemnant.Star, CivilizationTypeEnum.SulfuricThermobionts), (found.UID, found.ParentUID, found.CivilizationType));
        Assert.Equal(planet.UID, Assert.Single(Civilizations.GetCycles()).UID);
    }

    [Fact]
    public void The_player_hears_what_peoples_want_and_then_how_to_settle_those_that_would_come()
    {
        var planet = _player.Finish();
        var lessons = Game.Get<TutorialManager>();
        Game.Fire(new ExperienceSignal { Experience = 20_000 });
        Game.Pay(H2S, 20);
        Game.Pay(StarCore, 200);
        Game.Pay(Hydrogen, 1100);
        // Both lessons have to count as not yet seen, otherwise opening the window would start
        // neither of them.
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationTutorial));
        Game.Do(() => lessons.RemoveElementFromSave(TutorialTypeEnum.CivilizationConfigurationBuildTutorial));
        Open();
        Game.Fire(new CloseAllWindowsSignal());
        Assert.False(lessons.IsTutorialStarted); // If the player closes the window at once, the lesson comes again next time.
        Open();
        while (!lessons.IsTutorialDone(TutorialTypeEnum.CivilizationConfigurationTutorial)) Game.Fire(new GoToNextStepSignal());
        // The second lesson starts by itself after the first is done, with the window still open,
        // and needs a moment for it.
        Game.Tick(2);
        Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationBuildTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));

        // Checks at each opening that the first lesson runs, so the second call is itself the
        // proof that a lesson closed too early comes back.
        void Open()
        {
            _player.Open(new CivilizationConfigurationWindowSignal { PlanetUID = planet.UID });
            Assert.Equal((true, TutorialTypeEnum.CivilizationConfigurationTutorial), (lessons.IsTutorialStarted, lessons.CurrentTutorial));
        }
    }
}
