namespace Quenvell.Tests;

public sealed class HighlightTest : IDisposable
{
    private readonly ShownInterface _interface = new();
    private readonly List<TutorialStepCompleteSignal> _reports;

    public HighlightTest() => _reports = Game.Listen<TutorialStepCompleteSignal>();

    private PlayedGame Game => _interface.Game;

    private Widget Upgrades => (Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.UpgradesButton)!;

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void After_the_guide_has_held_the_player_only_the_lit_button_can_be_pressed_at_first()
    {
        Game.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        Game.Fire(new UICharacterConversationSignal { ModifyConversationState = ModifyConversationStateEnum.EndConversation, BlockInput = true });
        Light(UITypeEnum.UpgradesButton);
        _interface.Press((Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.SettingButton)!);
        Assert.Empty(_reports);
        Assert.True(Game.Scene(SceneTypeEnum.UI).GetInChildren<PointingHand>()!.Object.Find("Hand")!.Scale.X > 1); // The hand answers a press in vain.

        _interface.Press(Upgrades);
        Game.Tick(30);
        Assert.Single(_reports);
        Assert.True(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
    }

    [Theory]
    [InlineData(Key.Down)]
    [InlineData(Key.Tab)]
    public void Keys_lead_on_from_the_lit_button_of_a_window(Key key)
    {
        Game.Pay(ResourceTypeEnum.Quark, 1000);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton);
        Game.Play(1);
        _interface.Type(key);
        Game.Play(0.5);
        _interface.Type(key);
        Game.Play(0.5);
        _interface.Type(Key.Space);
        Game.Play(0.5);
        Assert.Equal(0, Game.Get<UpgradesManager>().GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity));
        Assert.Contains(Enum.GetValues<UpgradeTypeEnum>(), upgrade => Game.Get<UpgradesManager>().GetUpgradeLevel(upgrade) == 1);
    }

    [Fact]
    public void Escape_opens_the_settings_while_a_lesson_hides_the_menu()
    {
        Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.RightMenu);
        Game.Tick(2);
        _interface.Type(Key.Escape);
        Assert.True(_interface.IsOpen(WindowTypeEnum.GameSettingsWindow));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(60, 1)]
    public void A_highlight_ends_when_the_drawer_with_its_button_closes(float seconds, int reports)
    {
        Light(UITypeEnum.SettingButton, seconds);
        Assert.True(Game.Get<HighlightModel>().IsOn);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Tick(2);
        Assert.Equal((false, reports), (Game.Get<HighlightModel>().IsOn, _reports.Count));
    }

    [Theory]
    [InlineData(UITypeEnum.UpgradesButton, true)]
    [InlineData(UITypeEnum.SettingButton, false)]
    public void A_press_on_the_next_highlight_counts_even_if_it_ends_the_speech(UITypeEnum pressed, bool isOpen)
    {
        var place = (Widget)Game.Get<UIManager>().GetUIReference(pressed)!;
        var isTalking = true;
        Game.Get<SignalBus>().Subscribe<UICharacterConversationSignal>(
            signal =>
            {
                if (signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
                isTalking = false;
                Game.Get<SignalBus>().Fire(new HighlightElementSignal { UIElementToHighlight = UITypeEnum.UpgradesButton, IsHighlighted = true });
            },
            new Lifetime());
        _interface.Signal(new DialogueSignal { DialogueType = DialogueTypeEnum.UpgradesIntroductionDialogue, BlockInput = true });
        for (var presses = 0; isTalking && presses < 9; presses++)
        {
            Assert.False(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
            _interface.Press(place);
            Game.Play(0.5);
        }

        Assert.Equal((false, isOpen), (isTalking, _interface.IsOpen(WindowTypeEnum.UpgradesWindow)));
    }

    [Fact]
    public void A_press_on_the_close_button_counts_even_if_it_ends_the_speech()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Game.Get<SignalBus>().Subscribe<UICharacterConversationSignal>(
            signal =>
            {
                if (signal.ModifyConversationState != ModifyConversationStateEnum.EndConversation) return;
                Game.Get<SignalBus>().Fire(
                    new HighlightElementSignal { UIElementToHighlight = UITypeEnum.UpgradesWindowUpgradeStorageButton, IsHighlighted = true });
            },
            new Lifetime());
        _interface.Signal(new DialogueSignal { DialogueType = DialogueTypeEnum.UpgradesWindowIntroduction, BlockInput = true });
        for (var presses = 0; _interface.IsOpen(WindowTypeEnum.UpgradesWindow) && presses < 4; presses++)
        {
            Assert.False(Game.Get<HighlightModel>().IsOn);
            _interface.Press(_interface.Find<Button>(WindowTypeEnum.UpgradesWindow, "CloseButton"));
            Game.Play(0.5);
        }

        Assert.False(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
    }

    [Fact]
    public void Reading_about_an_element_on_a_lit_card_does_not_choose_the_card()
    {
        _interface.Signal(new PlanetTypeSelectWindowSignal { UID = "place" });
        Light(UITypeEnum.PlanetSelectionWindowSelectButton);
        Game.Play(0.4);
        _interface.Press((Widget)_interface.Find<Widget>(WindowTypeEnum.PlanetTypeSelectionWindow, "Cards").GetInChildren<IconTextBox>()!.Object);
        Assert.True(_interface.IsOpen(WindowTypeEnum.ResourceDetailsWindow));
        Assert.Empty(_reports);
    }

    [Fact]
    public void Enter_presses_the_highlighted_button()
    {
        Light(UITypeEnum.UpgradesButton);
        Game.Play(0.4);
        _interface.Type(Key.Enter);
        Game.Play(0.5);
        Assert.Single(_reports);
        Assert.True(_interface.IsOpen(WindowTypeEnum.UpgradesWindow));
    }

    [Fact]
    public void A_key_first_completes_what_the_guide_says_about_the_highlighted_button()
    {
        _interface.Signal(new DialogueSignal { DialogueType = DialogueTypeEnum.UpgradesIntroductionDialogue, BlockInput = false });
        Light(UITypeEnum.UpgradesButton);
        Game.Play(0.4);
        foreach (var isOpen in (bool[])[false, true])
        {
            _interface.Type(Key.Tab); // The sign is only for players who use the keyboard.
            Game.Tick(2);
            Assert.Equal(isOpen, Upgrades.Find("KeySign") is { Active: true });
            _interface.Type(Key.Space);
            Game.Play(0.5);
            Assert.Equal(isOpen, _interface.IsOpen(WindowTypeEnum.UpgradesWindow));
        }
    }

    [Fact]
    public void Windows_over_the_highlighted_part_are_closed_but_not_its_own()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        _interface.Open(WindowTypeEnum.QuestWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, 1);
        Assert.Equal((true, false), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), _interface.IsOpen(WindowTypeEnum.QuestWindow)));
    }

    [Theory]
    [InlineData(5, false, 2.1)]
    [InlineData(0, true, 0.7)]
    public void A_highlight_on_something_too_expensive_ends_soon(float seconds, bool isLast, double patience)
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, seconds, isLast);
        Game.Tick(2);
        Assert.False(Game.Scene(SceneTypeEnum.UI).Find("Highlight")!.Find("Hand")!.Active);
        Game.Play(patience);
        Assert.Single(_reports);
    }

    [Theory]
    [InlineData(UITypeEnum.UpgradesButton, 0, 0, 0)]
    [InlineData(UITypeEnum.UpgradesButton, 1, 1, 0)]
    [InlineData(UITypeEnum.UpgradesButton, 5, 0, 0)]
    [InlineData(UITypeEnum.StarCoreBuild, 0, 0, 1)]
    [InlineData(UITypeEnum.StarCoreBuild, 1, 1, 0)]
    public void A_highlight_that_cannot_be_pressed_ends_the_lesson(UITypeEnum element, float seconds, int reports, int stops)
    {
        var stopped = Game.Listen<StopTutorialSignal>();
        Light(element, seconds);
        Game.Play(2.1);
        Assert.Equal((reports, stops), (_reports.Count, stopped.Count));
    }

    [Fact]
    public void Closing_the_window_that_the_guide_explains_ends_the_explanation()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        _interface.Signal(new DialogueSignal { DialogueType = DialogueTypeEnum.UpgradesWindowIntroduction, BlockInput = false });
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, 0.5f);
        Game.Play(2.5);
        Assert.Empty(_reports);
        var ends = Game.Listen<UICharacterConversationReturnSignal>();
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(0.6);
        Assert.Equal(ConversationReturnStateEnum.ConversationMessagesDepleted, Assert.Single(ends).ConversationReturnState); // The lesson continues.
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton, 0.5f);
        Game.Play(0.6);
        Assert.False(Game.Get<ConversationInput>().IsTalking);
        Assert.Equal(2, _reports.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_does_not_want_what_is_lit_in_a_window_can_close_the_window_at_once(bool byKey)
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton);
        if (byKey) _interface.Type(Key.Escape);
        else _interface.Press(_interface.Find<Button>(WindowTypeEnum.UpgradesWindow, "CloseButton"));
        Game.Play(0.5);
        Assert.Equal((false, false, 0), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), Game.Get<HighlightModel>().IsOn, _reports.Count));
    }

    [Fact]
    public void A_player_can_buy_something_else_in_the_window_than_what_is_lit()
    {
        Game.Pay(ResourceTypeEnum.Quark, 5000);
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        Light(UITypeEnum.UpgradesWindowUpgradeStorageButton);
        Game.Play(2);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.UpgradesWindow, "Title")); // Only a miss.
        Assert.True(Game.Get<HighlightModel>().IsOn);
        _interface.Press(_interface.Find<Widget>(WindowTypeEnum.UpgradesWindow, "FlyingSpeed").Find<Button>("CreateButton"));
        Game.Play(0.2);
        Assert.Equal(1, Game.Get<UpgradesManager>().GetUpgradeLevel(UpgradeTypeEnum.FlyingSpeed));
        Assert.Equal((true, false), (_interface.IsOpen(WindowTypeEnum.UpgradesWindow), Game.Get<HighlightModel>().IsOn));
    }

    [Fact]
    public void The_guide_goes_on_about_something_else_when_a_window_closes()
    {
        _interface.Open(WindowTypeEnum.UpgradesWindow);
        _interface.Signal(new DialogueSignal { DialogueType = DialogueTypeEnum.SummaryBigBangTutorialDialogue, BlockInput = false });
        Game.Fire(new CloseAllWindowsSignal());
        Game.Play(0.6);
        Assert.True(Game.Get<ConversationInput>().IsTalking);
    }

    [Fact]
    public void A_button_that_the_player_presses_as_a_lesson_begins_does_what_it_says()
    {
        Light(UITypeEnum.UpgradesButton);
        _interface.Press((Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!);
        Game.Play(0.5);
        Assert.Equal((false, 0), (Game.Get<HighlightModel>().IsOn, _reports.Count));
        Assert.True(_interface.IsOpen(WindowTypeEnum.QuestWindow));
    }

    [Fact]
    public void A_press_on_the_world_as_a_lesson_begins_takes_the_player_there()
    {
        var presses = 0;
        Game.Get<CameraModel>().ContactPerformed += _ => presses++;
        Game.Fire(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        Light(UITypeEnum.UpgradesButton);
        Game.Play(0.2);
        Game.Click(new Vector2(500, 500));
        Game.Play(0.2);
        Assert.Equal((1, false), (presses, Game.Get<HighlightModel>().IsOn));
    }

    [Fact]
    public void A_press_beside_the_lit_button_on_its_sign_is_only_a_miss()
    {
        var sign = (Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.GravityFieldDiegetic)!;
        Game.Do(() => sign.Active = true);
        Light(UITypeEnum.GravityFieldDiegeticUpgradeButton);
        Game.Play(2);
        _interface.Press(sign.Find<Label>("Title"));
        Assert.True(Game.Get<HighlightModel>().IsOn);
        _interface.Press((Widget)Game.Get<UIManager>().GetUIReference(UITypeEnum.QuestButton)!);
        Game.Play(0.2);
        Assert.False(Game.Get<HighlightModel>().IsOn);
    }

    private void Light(UITypeEnum element, float seconds = 0, bool isLast = false) =>
        _interface.Signal(new HighlightElementSignal { UIElementToHighlight = element, IsHighlighted = true, HighlightTime = seconds, CanBeSkipped = isLast });
}
