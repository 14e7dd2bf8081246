/*
 * Sends highlight signals as a lesson would, and checks what the player can still press and how a
 * highlight ends. The constructor listens for the two possible answers, a completed step and a
 * stopped lesson, and the tests count them in _reports and _stops. Most tests call Light, let some
 * time pass or press a Part, and then compare these counts with the state of the windows.
 */
namespace Quenvell.Tests;

public sealed class HighlightTest : IDisposable
{
    private readonly ShownInterface _interface = new();
    private readonly List<TutorialStepCompleteSignal> _reports;
    private readonly List<StopTutorialSignal> _stops;

    /// <summary>
    /// Both lists fill while the game runs. Listening from the constructor on means that they hold
    /// the signals since the start of the test.
    /// </summary>
    public HighlightTest() => (_reports, _stops) = (Game.Listen<TutorialStepCompleteSignal>(), Game.Listen<StopTutorialSignal>());

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Only_the_lit_button_can_be_pressed()
    {
        Light(UITypeEnum.UpgradesButton);
        // The quest button is not the lit one, so this press must neither complete the step nor
        // open a window.
        _interface.Press(Part(UITypeEnum.QuestButton));
        Game.Play(0.5);
        Assert.Equal((0, false), (_reports.Count, Game.Get<WindowsModel>().HidesWorld));
        _interface.Press(Part(UITypeEnum.UpgradesButton));
        Game.Play(0.5);
        Assert.Single(_reports);
        Assert.True(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
    }

    [Fact]
    public void In_a_window_neither_other_prices_nor_the_close_button_can_be_pressed()
    {
        // With 5000 Quarks, a lack of money can't be the reason why the other upgrade stays at
        // level 0.
        Game.Pay(ResourceTypeEnum.Quark, 5000);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, 5);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.UpgradesWindow, "FlyingSpeed").Find<Button>("CreateButton"));
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.UpgradesWindow, "CloseButton"));
        // This second and the four below use up the five seconds of the highlight. Its end brings
        // the single report, without a purchase.
        Game.Play(1);
        Assert.Equal((0, true), (Game.Get<UpgradesManager>().GetUpgradeLevel(UpgradeTypeEnum.FlyingSpeed), _interface.IsOpen(WindowTypeEnum.UpgradesWindow)));
        Game.Play(4); // Nobody has to pay.
        Assert.Single(_reports);
    }

    [Fact]
    public void The_card_with_the_lit_button_stands_in_front_of_the_others()
    {
        Game.ShowThroughCamera();
        Game.OpenWorld();
        Game.Show(LayerTypeEnum.QGP);
        Game.Host.Stage.Screen = new Vector2(800, 450);
        // Both fields report the player as near, so that two cards compete for the same place.
        foreach (var (type, kind) in ((HotSpotFieldTypeEnum, GameEntityTypeEnum)[])
            [(HotSpotFieldTypeEnum.Gravity, GameEntityTypeEnum.GravityField), (HotSpotFieldTypeEnum.Magnetic, GameEntityTypeEnum.MagneticField)])
        {
            Game.Fire(new GameEntityProximityDetectionSignal
            {
                UID = Game.FindField(type).OwnerUID, GameEntityType = kind, DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter,
            });
        }

        Game.Play(1);
        var button = (Button)Part(UITypeEnum.AutomationGravityFieldDiegeticButton);
        // First the button must be out of the pointer's reach, or the check after the highlight
        // would prove nothing.
        Assert.False(Game.Get<CanvasPointer>().Reaches(button));
        Light(UITypeEnum.AutomationGravityFieldDiegeticButton);
        Assert.True(Game.Get<CanvasPointer>().Reaches(button));
    }

    [Theory]
    [InlineData(UITypeEnum.DailyTasksButton, 900)]
    [InlineData(UITypeEnum.SchrodingerBox, 450)] // On a small screen there is no room for it outside the drawer.
    public void The_drawer_stays_open_while_a_button_in_it_is_lit(UITypeEnum element, int height)
    {
        Game.Pay(ResourceTypeEnum.SchrodingerCapsuleBlueprint, 1);
        Light(element);
        // The width follows from 16:9, so the cases give 1600 x 900 and 800 x 450.
        Game.Host.Stage.Screen = new Vector2(height * 16 / 9, height);
        _interface.Type(Key.Escape);
        Game.Play(3);
        // Neither Escape nor three seconds may end the highlight, and the button must still be
        // there for the press that completes the step.
        Assert.Equal((0, 0), (_reports.Count, _stops.Count));
        _interface.Press(Part(element));
        Assert.Single(_reports);
    }

    /// <summary>
    /// The columns after the element are seconds, isLast, and the reports and stops expected after
    /// 2.1 seconds. The upgrades button can be pressed: without a time it stays lit, one second
    /// ends in a report, and five aren't over yet. StarCoreCollectAll can't be pressed here:
    /// without a time the lesson is stopped, or the step is reported as complete if isLast is set.
    /// With one second it is reported as well.
    /// </summary>
    [Theory]
    [InlineData(UITypeEnum.UpgradesButton, 0, false, 0, 0)]
    [InlineData(UITypeEnum.UpgradesButton, 1, false, 1, 0)]
    [InlineData(UITypeEnum.UpgradesButton, 5, false, 0, 0)]
    [InlineData(UITypeEnum.StarCoreCollectAll, 0, false, 0, 1)]
    [InlineData(UITypeEnum.StarCoreCollectAll, 0, true, 1, 0)]
    [InlineData(UITypeEnum.StarCoreCollectAll, 1, false, 1, 0)]
    public void A_highlight_gives_up_on_what_cannot_be_pressed(UITypeEnum element, float seconds, bool isLast, int reports, int stops)
    {
        Light(element, seconds, isLast);
        Game.Play(2.1);
        Assert.Equal((reports, stops), (_reports.Count, _stops.Count));
    }

    [Fact]
    public void Of_several_rows_the_first_one_that_can_be_pressed_is_lit()
    {
        // The first mission is made incomplete, so its claim button can't be pressed. Of the
        // second only the claim is withdrawn, and its IsCompleted stays as the game began, so the
        // highlight has to pass over the first row.
        var quests = Game.Get<QuestManager>().GetQuestDataList();
        (quests[0].Completed, quests[0].Claimed, quests[0].MissionDataList[1].IsClaimed) = (false, false, false);
        quests[0].MissionDataList[0].IsCompleted = quests[0].MissionDataList[0].IsClaimed = false;
        _interface.Open(WindowTypeEnum.QuestWindow);
        Light(UITypeEnum.FirstMissionClaimButton);
        // The pattern also fails when there is no target or when it is something other than a
        // button.
        Assert.True(Game.Get<HighlightModel>().Target is Button { IsInteractable: true });
    }

    [Fact]
    public void Windows_over_the_highlighted_part_are_closed_but_not_its_own()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        // Opened second, the quest window lies over the one with the button to be lit.
        _interface.Open(WindowTypeEnum.QuestWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, 1);
        Assert.Equal((true, false), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), _interface.IsOpen(WindowTypeEnum.QuestWindow)));
    }

    [Fact]
    public void The_hand_does_not_cover_the_prices_above_its_button()
    {
        _interface.Signal(new AutomateStructureWindowSignal
        {
            HotSpotData = Game.Get<GenericFieldsManager>().GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP)[0],
        });
        // Light doesn't set PointHandVisibility, so this signal is written out.
        _interface.Signal(new HighlightElementSignal
        {
            UIElementToHighlight = UITypeEnum.BuildGravitonAutomationButton, IsHighlighted = true, HighlightTime = 10, PointHandVisibility = true,
        });
        var hand = Game.Scene(SceneTypeEnum.UI).Find("Highlight")!.Find<Widget>("Hand");
        var prices = _interface.Find<Widget>(WindowTypeEnum.AutomateStructureWindow, "Graviton").Find<Widget>("Costs").GetAllInChildren<IconTextBox>();
        // Without this check the loop below would also pass with a hidden hand or an empty list of
        // prices.
        Assert.Equal((true, 2), (hand.ActiveInTree, prices.Count));
        // The check runs after each of 90 ticks, so a place that the hand merely passes through
        // counts too.
        for (var tick = 0; tick < 90; tick++)
        {
            Game.Tick();
            Assert.DoesNotContain(prices, price => hand.ScreenBox.Contains(price.Object.Find<Label>("Text").ScreenBox.Centre));
        }
    }

    private Widget Part(UITypeEnum type) => (Widget)Game.Get<UIManager>().GetUIReference(type)!;

    /// <summary>
    /// Zero seconds means no time limit, and isLast is sent as CanBeSkipped.
    /// </summary>
    private void Light(UITypeEnum element, float seconds = 0, bool isLast = false) => _interface.Signal(
        new HighlightElementSignal { UIElementToHighlight = element, IsHighlighted = true, HighlightTime = seconds, CanBeSkipped = isLast });
}
