namespace Quenvell.Tests;

public sealed class HadronColliderWindowTest
{
    /// <summary>The last step of the slider takes as much as the scarcest resource allows.</summary>
    [Theory]
    [InlineData(2, 9, 9, "9 10")]
    [InlineData(4, 9, 30, "9 9")]
    [InlineData(4, 0, 30, "0 1")]
    public void The_slider_says_how_much_is_made(int step, int carbon, int helium, string ownedAndNeeded)
    {
        using var shown = new ShownInterface();
        shown.Game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Oxygen16));
        shown.Game.Pay(ResourceTypeEnum.Carbon12, carbon);
        shown.Game.Pay(ResourceTypeEnum.Helium, helium);
        shown.Signal(new ParticleColliderWindowSignal { WindowType = WindowTypeEnum.HadronColliderWindow, State = true, Hadron = true });
        var window = shown.Game.Get<WindowsModel>().GetWindow(WindowTypeEnum.HadronColliderWindow)!.Object;
        shown.Game.Do(() => window.Find<StepSlider>("Amount").Step = step);
        shown.Game.Tick(2);

        var numbers = window.Find("Required")!.GetAllInChildren<Requirement>().First().Object.Find<Label>("Text").Text;
        Assert.Equal(ownedAndNeeded, string.Join(' ', System.Text.RegularExpressions.Regex.Matches(numbers, @"(?<=>|/ )\d+").Select(static match => match.Value)));
        Assert.Equal(carbon > 0 && step == 4, window.Find<Button>("StartButton").Interactable);
    }
}
