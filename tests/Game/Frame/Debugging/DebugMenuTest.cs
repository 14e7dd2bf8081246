namespace Quenvell.Tests;

public sealed class DebugMenuTest : IDisposable
{
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Five_quick_presses_open_the_menu_and_its_buttons_work()
    {
        Game.Load(SceneTypeEnum.DebugUI);
        var scene = Game.Scene(SceneTypeEnum.DebugUI);
        var counter = scene.Find<Button>("TapTapButton");
        var menu = scene.Find("DebugMenu")!;
        Tap(4);
        Game.Play(2);
        Tap(4);
        Assert.False(menu.Active);
        Tap(1);
        Assert.True(menu.Active);
        Assert.Empty(CanvasCheck.Find(scene.Find<Canvas>("DebugUI")));

        Game.Tick(30);
        Press("10k of each");
        Assert.Equal(10_000, Game.Owned(ResourceTypeEnum.Carbon));
        Press("Progress");
        var epoch = Game.Get<StatsManager>().GetValue(StatTypeEnum.Epoch);
        Press("Epoch figure -1");
        Assert.Equal(epoch - 1, Game.Get<StatsManager>().GetValue(StatTypeEnum.Epoch));

        Press("Places");
        Press("Hot spots");
        Assert.Equal((true, false), (Game.Get<HotSpotDebugModel>().IsDrawDebug, menu.Find("DebugMenuScrollList")!.Active));

        void Tap(int times)
        {
            for (var i = 0; i < times; i++) _interface.Press(counter);
        }

        void Press(string text) =>
            _interface.Press((Button)scene.GetAllInChildren<DebugButton>().First(button => button.Object.Find<Label>("Text").Text == text).Object);
    }

    [Fact]
    public void The_saved_game_can_be_deleted_and_nothing_else()
    {
        var folder = Game.Host.Folders.Saves;
        Game.Load(SceneTypeEnum.DebugUI);
        Game.Scene(SceneTypeEnum.DebugUI).Find("DebugMenu")!.Active = true;
        Game.Pay(ResourceTypeEnum.Quark, 77);
        Game.Play(11);
        File.WriteAllText(Path.Combine(folder, "notes.txt"), "mine");
        Click<RemoveSaveFileDebugButton>();
        Click<HaltSavesDebugButton>();
        Game.Play(1);
        Assert.True(File.Exists(Path.Combine(folder, "notes.txt")));
        Assert.DoesNotContain(Directory.GetFiles(folder), static file => Enum.TryParse<SaveFileEnum>(Path.GetFileName(file).Split('.')[0], out _));
        Game.Pay(ResourceTypeEnum.Quark, 5);
        Game.Play(11);
        Game.Restart();
        Assert.Equal(0, Game.Owned(ResourceTypeEnum.Quark));

        void Click<T>() where T : SceneComponent => Game.Do(() => ((Button)Game.Scene(SceneTypeEnum.DebugUI).GetInChildren<T>()!.Object).Click());
    }

    [Fact]
    public void Ticks_can_be_logged_and_physics_slowed_down()
    {
        var file = Path.Combine(Game.Host.Folders.Saves, "performance-log.txt");
        Game.Load(SceneTypeEnum.DebugUI);
        Game.Scene(SceneTypeEnum.DebugUI).Find("Figures")!.Active = true;
        Click<PerformanceLogButton>();
        Click<PerformanceLogButton>();
        var lines = File.ReadAllLines(file);
        Assert.Equal(("(frame time millis), (total time millis)", 11), (lines[0], lines.Length));

        var physics = Game.Get<FixedStep>();
        Click<Toggle60upsButton>();
        Assert.Equal(1 / 30f, physics.Seconds);
        Click<Toggle60upsButton>();
        Assert.Equal(1 / 60f, physics.Seconds);

        void Click<T>() where T : SceneComponent
        {
            ((Button)Game.Scene(SceneTypeEnum.DebugUI).GetInChildren<T>()!.Object).Click();
            Game.Tick(10);
        }
    }

    [Fact]
    public void The_checklist_ticks_itself_off()
    {
        Game.Load(SceneTypeEnum.DebugUI);
        Game.Pay(ResourceTypeEnum.Quark, 600);
        Game.Pay(ResourceTypeEnum.Nucleon, 499);
        Game.Tick(2);
        var checklist = Game.Get<DebugChecklistManager>();
        Assert.False(checklist.IsDone(0));
        Game.Pay(ResourceTypeEnum.Nucleon, 1);
        Game.Fire(new StructureCreationSignal { StructureGroupType = StructureGroupTypeEnum.Graviton, StructureType = StructureTypeEnum.Graviton });
        Game.Tick(2);
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(checklist.IsDone));
        _interface.Restart();
        Assert.True(Game.Get<DebugChecklistManager>().IsDone(0));
    }

    [Theory]
    [InlineData("hydrogen", "100", "AddButton", 150)]
    [InlineData("HYDROGEN", "100", "AddButton", 50)]
    [InlineData("Hydrogen", "many", "AddButton", 50)]
    [InlineData("Hydrogen", "80", "RemoveButton", 0)]
    [InlineData("Hydrogen", "7", "SetButton", 7)]
    public void Any_resource_can_be_given_by_its_name(string name, string amount, string button, double expected)
    {
        const WindowTypeEnum window = WindowTypeEnum.DebugResourceWindow;
        Game.Pay(ResourceTypeEnum.Hydrogen, 50);
        _interface.Open(window);
        _interface.Find<TextField>(window, "ResourceNameInput").Text = name;
        _interface.Find<TextField>(window, "ResourceAmountInput").Text = amount;
        _interface.Press(_interface.Find<Button>(window, button));
        Assert.Equal(expected, Game.Owned(ResourceTypeEnum.Hydrogen));
    }

    [Fact]
    public void A_finished_quest_can_be_claimed_and_leads_on()
    {
        using var game = MissionVerbs.WithMissions(new MissionSO { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionValue = 5 });
        var quests = game.Get<QuestMediator>().GetQuests();
        game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = quests[0].QuestTypeEnum });
        game.Fire(new QuestClaimedSignal { QuestData = quests[0] });
        Assert.False(quests[1].Locked);
    }
}
