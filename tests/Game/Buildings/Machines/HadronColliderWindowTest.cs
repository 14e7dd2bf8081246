namespace Quenvell.Tests;

public sealed class HadronColliderWindowTest
{
    /// <summary>The last step of the slider is limited by the scarcest resource and by twelve hours.</summary>
    [Theory]
    [InlineData(2, 9, 9, "9 10")]
    [InlineData(4, 9, 30, "9 9")]
    [InlineData(4, 0, 30, "0 1")]
    [InlineData(4, 9999, 9999, "9 5")] // 9.9k and 5.4k
    public void The_slider_says_how_much_is_made(int step, int carbon, int helium, string ownedAndNeeded)
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Oxygen16));
        shown.Game.Pay(ResourceTypeEnum.Carbon12, carbon);
        shown.Game.Pay(ResourceTypeEnum.Helium, helium);
        var window = Open(shown);
        shown.Game.Do(() => window.Find<StepSlider>("Amount").Step = step);
        shown.Game.Tick(2);

        var numbers = window.Find("Required")!.GetAllInChildren<Requirement>().First().Object.Find<Label>("Text").Text;
        Assert.Equal(
            ownedAndNeeded, string.Join(' ', System.Text.RegularExpressions.Regex.Matches(numbers, @"(?<=>|/ )\d+").Select(static match => match.Value)));
        Assert.Equal(carbon > 0 && step == 4, window.Find<Button>("StartButton").Interactable);
    }

    [Fact]
    public void A_press_chooses_another_recipe_and_it_is_there_again_the_next_time()
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Oxygen16));
        var cards = Open(shown).Find<Carousel>("Cards");
        shown.Press((Widget)cards.Children[1]);
        shown.Game.Play(0.5);
        Assert.Equal((1, false), (cards.Focus, shown.IsOpen(WindowTypeEnum.ResourceDetailsWindow)));
        shown.Signal(WindowSignal.Close(WindowTypeEnum.HadronColliderWindow));
        shown.Restart();
        Assert.Equal(1, Open(shown).Find<Carousel>("Cards").Focus);
    }

    [Fact]
    public void The_collider_opens_at_a_new_isotope_that_the_player_can_make_and_not_at_one_that_they_can_not()
    {
        using var shown = new ShownInterface(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_upgrade_blackhole))); // Asks for no product.
        shown.Game.Build(StructureTypeEnum.HadronColliderStructure);
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Oxygen16));
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        var collider = shown.Game.Get<Machines>()[StructureTypeEnum.HadronColliderStructure];
        shown.Game.Do(() => collider.Remember(collider.Choice.First()));
        Assert.Equal(0, Open(shown).Find<Carousel>("Cards").Focus);
        shown.Signal(WindowSignal.Close(WindowTypeEnum.HadronColliderWindow));
        shown.Game.Pay(ResourceTypeEnum.Helium, 100);
        Assert.Equal(1, Open(shown).Find<Carousel>("Cards").Focus);
    }

    /// <summary>
    /// The latest work had ten portions. If the player can't pay for that, the slider starts at the next lower step, also if the machine was idle.
    /// </summary>
    [Theory]
    [InlineData(100, false, "×10")]
    [InlineData(20, false, "×5")]
    [InlineData(100, true, "×10")]
    public void The_slider_begins_where_the_player_left_it(int owned, bool isIdle, string begin)
    {
        using var shown = new ShownInterface(BegunStory.NewGame(BegunStory.QuestsBefore(QuestTypeEnum.quest_upgrade_blackhole))); // Asks for no product.
        shown.Game.Build(StructureTypeEnum.HadronColliderStructure);
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        var collider = shown.Game.Get<Machines>()[StructureTypeEnum.HadronColliderStructure];
        var carbon = collider.Choice.First();
        shown.Game.Pay(ResourceTypeEnum.Helium, 30);
        shown.Game.Do(() => Assert.True(collider.TryStart(carbon, 10)));
        shown.Game.Play(10 * carbon.Time + 1);
        shown.Restart();
        collider = shown.Game.Get<Machines>()[StructureTypeEnum.HadronColliderStructure];
        shown.Game.Pay(ResourceTypeEnum.Helium, owned);
        if (isIdle) shown.Game.Do(() => shown.Game.Get<WayToPlace>().Take(collider, carbon.MainProduct));
        var slider = Open(shown).Find<StepSlider>("Amount");
        Assert.Equal(begin, ((Label)slider.Object.Find("Labels")!.Children[slider.Step]).Text);
    }

    /// <summary>
    /// The latest work was another product, and the player already has some of this one. The missing amount is preselected if they can pay for it, and also if
    /// they can't pay for anything yet.
    /// </summary>
    [Theory]
    [InlineData(1, "needed")]
    [InlineData(100_000, "needed")]
    public void The_window_opens_at_the_compound_that_a_people_wants_and_the_slider_stops_at_the_missing_amount(int owned, string begin)
    {
        using var shown = new ShownInterface(BegunStory.NewGame(BegunStory.AllQuests));
        shown.Game.Build(StructureTypeEnum.MixerStructure);
        foreach (var recipe in (BlueprintTypeEnum[])[BlueprintTypeEnum.H2S, BlueprintTypeEnum.NH3]) shown.Game.Fire(new BlueprintUnlockSignal(recipe));
        shown.Game.Do(() =>
            shown.Game.Get<CivilizationMediator>().GetDataFromSave().Add(new CivilizationData
            {
                UID = "home",
                CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
            }));
        var swarmers = shown.Game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.AmmoniaSwarmers];
        var missing = swarmers.CivilizationElementDataArray[0].ResourcesUpgrade[ResourceTypeEnum.NH3] - 2;
        shown.Game.Pay(ResourceTypeEnum.NH3, 2);
        foreach (var part in shown.Game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.NH3)!.Requirements.Keys) shown.Game.Pay(part, owned);
        var wanted = shown.Game.Get<WantedProduct>().Find()!.Value.Resource;
        var first = shown.Game.Get<Machines>().FindIdle(product => product == wanted ? 1 : 0).Select(static idle => idle.Work.MainProduct);
        Assert.Equal(owned > 1, first.Contains(ResourceTypeEnum.NH3));
        shown.Signal(new ParticleColliderWindowSignal());
        var window = shown.Game.FindWindow(WindowTypeEnum.HadronColliderWindow).Object;
        Assert.Equal(1, window.Find<Carousel>("Cards").Focus);
        var wish = swarmers.CivilizationElementDataArray[0].CivilizationBasicTasksSO.First(static wish => wish.DeliveryResourceType == ResourceTypeEnum.NH3);
        Assert.Equal(
            ["×1", "×5", "×10", $"<color=Gold>×{missing} needed", "×60", $"<color=Gold>×{missing + wish.Value} in all", owned > 1 ? "Max 3.6k" : "Max"],
            window.Find<StepSlider>("Amount").Object.Find("Labels")!.Children.Cast<Label>().Select(static label => label.Text));
        var slider = window.Find<StepSlider>("Amount");
        Assert.EndsWith(begin, ((Label)slider.Object.Find("Labels")!.Children[slider.Step]).Text, StringComparison.Ordinal);

        // Nobody needs this amount of another product.
        shown.Game.Do(() => window.Find<Carousel>("Cards").ScrollTo(0, glides: false));
        shown.Game.Tick(2);
        Assert.Contains($"×{missing}", slider.Object.Find("Labels")!.Children.Cast<Label>().Select(static label => label.Text));
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(60, false)]
    public void Work_that_takes_all_sulfur_begins_at_one_press_only_if_the_mission_asks_for_so_much(int portions, bool begins)
    {
        using var shown = new ShownInterface(BegunStory.NewGame(
            BegunStory.QuestsBefore(QuestTypeEnum.quest_dirizozud), MissionIDTypeEnum.Quest013Mission01, MissionIDTypeEnum.Quest013Mission02));
        shown.Game.Build(StructureTypeEnum.MixerStructure);
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        shown.Game.Pay(ResourceTypeEnum.Hydrogen, 5000);
        shown.Game.Pay(ResourceTypeEnum.Sulfur, portions);
        shown.Signal(new ParticleColliderWindowSignal());
        var window = shown.Game.FindWindow(WindowTypeEnum.HadronColliderWindow).Object;
        var slider = window.Find<StepSlider>("Amount");
        shown.Game.Do(() => slider.Step = slider.Object.Find("Labels")!.Children.Cast<Label>().ToList().FindIndex(step => step.Text.Contains($"×{portions}")));
        shown.Game.Play(1);
        shown.Press(window.Find<Button>("StartButton"));
        Assert.Equal(begins, shown.Game.Get<MixerManager>().InProduction is not null);
    }


    /// <summary>The player's quest needs this recipe. Another one from a capsule doesn't help.</summary>
    [Fact]
    public void A_player_without_the_first_recipe_of_the_mixer_gets_a_capsule_that_contains_it()
    {
        var past = NewGameSO.PastLessons;
        using var shown = new ShownInterface(BegunStory.From(new NewGameSO
        {
            FinishedTutorials = [.. past.FinishedTutorials.Except([TutorialTypeEnum.MixerSchrodingerBoxTutorial])], ClaimedQuests = past.ClaimedQuests,
            UnlockedFeatures = past.UnlockedFeatures,
        }));
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.NH3));
        shown.Signal(new ParticleColliderWindowSignal());
        Assert.Equal(
            (TutorialTypeEnum.MixerSchrodingerBoxTutorial, 1),
            (shown.Game.Get<TutorialManager>().CurrentTutorial, shown.Game.Owned(ResourceTypeEnum.SchrodingerCapsuleBlueprint)));
        Assert.Contains(
            shown.Game.Get<SchrodingerCapsuleDrops>().Draw(ResourceTypeEnum.SchrodingerCapsuleBlueprint),
            static drop => drop is BlueprintDropRewardData { BlueprintType: BlueprintTypeEnum.H2S });
    }

    private static SceneObject Open(ShownInterface shown)
    {
        shown.Signal(new ParticleColliderWindowSignal { Hadron = true });
        return shown.Game.FindWindow(WindowTypeEnum.HadronColliderWindow).Object;
    }
}
