/*
 * Turns two script commands into steps that work the windows of machines. Step only parses the
 * words; the window is looked up through Open when the step runs, so it has to be open by then.
 * Choosing sets the controls directly in one go, whereas research yields a button to press and may
 * need several looks to reach it.
 */
namespace Quenvell.Play;

/// <summary>
/// "choose Carbon12" selects ten portions of a recipe in the open machine. "research CH4" starts the research of a blueprint in the open station.
/// </summary>
internal sealed class MachineWords : IPlayWords
{
    /// <summary>
    /// Starts with the multiplication sign, not the letter x, and is compared ordinally with the
    /// slider's labels.
    /// </summary>
    private const string TenPortions = "×10";

    /// <summary>
    /// An unknown blueprint name gives null, just like words that aren't meant for this class.
    /// </summary>
    public IPlayStep? Step(ReadOnlySpan<string> words) => words switch
    {
        ["choose", var name] when Enum.TryParse<BlueprintTypeEnum>(name, out var type) => Choose(type),
        ["research", var name] when Enum.TryParse<BlueprintTypeEnum>(name, out var type) => new ResearchStep(type),
        _ => null,
    };

    /// <summary>
    /// Takes the first open window that has a T among its children, so the type of the component
    /// decides which window is meant.
    /// </summary>
    private static T Open<T>(PlayView view) where T : SceneComponent =>
        view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen).Select(static window => window.Object.GetInChildren<T>())
            .FirstOrDefault(static found => found is not null)
        ?? throw new PlayException("the machine's window is not open");

    private static ActStep Choose(BlueprintTypeEnum type) => new(play =>
    {
        var bench = Open<Workbench>(play.View).Object;
        var product = play.View.Get<BlueprintManager>().GetBlueprintSO(type)!.MainProduct;
        var cards = bench.Find<Carousel>("Cards");
        // Cards are recognised by the product they show, so the blueprint is first translated to
        // its main product. The index of the card among the children is the scroll position.
        cards.ScrollTo(cards.Children.Index().First(card => card.Item.Get<IconTextBox>()!.ResourceType == product).Index, glides: false);
        var amount = bench.GetInChildren<StepSlider>()!;
        // The index of a label is used as the step, so the labels must stand in the order of the
        // slider's steps.
        amount.Step = amount.Object.Find("Labels")!.Children.Index().First(static step =>
            ((Label)step.Item).Text.Contains(TenPortions, StringComparison.Ordinal)).Index;
    });

    private sealed class ResearchStep(BlueprintTypeEnum type) : PressStep($"research of {type}", view =>
    {
        var window = Open<ResearchStationWindowController>(view).Object;
        var blueprint = view.Get<BlueprintManager>().GetBlueprintSO(type)!;
        var tabs = window.GetInChildren<TabBar>()!;
        var tab = blueprint.IsIsotope ? 0 : 1;
        /// <summary>
        /// On the wrong tab this look only switches, and a later look finds the tab selected and
        /// goes on to the rows.
        /// </summary>
        if (tabs.Selected != tab)
        {
            tabs.Select(tab);
            return null; // The rows of this tab are not laid out yet.
        }

        /// <summary>
        /// A row is recognised by its title, which must equal the blueprint's display name exactly.
        /// Without such a row the button is null.
        /// </summary>
        var button =
            window.GetAllInChildren<ResearchRow>().Select(static row => row.Object)
                .FirstOrDefault(row => row.Find<Label>("Title").Text == blueprint.DisplayName)?.Find("Button") as Widget;
        /// <summary>
        /// A button that can't be pressed yet is replaced by what scrolls to it.
        /// </summary>
        return button is null || view.CanPress(button) ? button : TakeStep.ScrollTo(button);
    });
}
