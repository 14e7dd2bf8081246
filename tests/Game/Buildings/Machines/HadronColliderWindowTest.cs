namespace Quenvell.Tests;

public sealed class HadronColliderWindowTest
{
    /// <summary>The last step of the slider is limited by the scarcest resource and the length of a day.</summary>
    [Theory]
    [InlineData(2, 9, 9, "9 10", "Max")]
    [InlineData(4, 9, 30, "9 9", "Max ×9")]
    [InlineData(4, 0, 30, "0 1", "Max ×1")]
    [InlineData(4, 9999, 9999, "9 9", "Max ×9.99k")] // 9.9k and 9.9k
    [InlineData(4, 50000, 50000, "50 10", "Max ×10.8k")] // 50k and 10.8k
    public void The_slider_says_how_much_is_made(int step, int carbon, int helium, string ownedAndNeeded, string lastStep)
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
        Assert.Equal(lastStep, ((Label)window.Find("Labels")!.Get<ItemList>()!.Rows.Last()).Text);
        Assert.Equal(carbon > 0 && step == 4, window.Find<Button>("StartButton").Interactable);
    }

    [Fact]
    public void A_few_recipes_are_repeated_and_the_slider_begins_at_its_lowest_step()
    {
        using var shown = new ShownInterface();
        foreach (var recipe in (BlueprintTypeEnum[])[BlueprintTypeEnum.Carbon12, BlueprintTypeEnum.Oxygen16, BlueprintTypeEnum.Helium3])
            shown.Game.Fire(new BlueprintUnlockSignal(recipe));
        var window = Open(shown);
        Assert.Equal((6, 0), (window.Find<Carousel>("Cards").Count, window.Find<StepSlider>("Amount").Step));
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
