/*
 * Plays a told story until the farewell dialogue is due and checks when it comes and what it talks
 * about. An expedition is started first, so that something is under way to come back for. The call
 * must stay away while rewards are unpaid and must then come once.
 */
namespace Quenvell.Tests;

public sealed class FarewellCallTest
{
    [Fact]
    public void The_guide_names_the_best_reason_to_come_back_once_everything_is_done()
    {
        using var shown = new ShownInterface(BegunStory.Told);
        var game = shown.Game;
        game.ShowThroughCamera();
        var calls = game.Listen<DialogueSignal>();
        shown.Signal(new ChangeInputMapSignal { InputMap = InputMapEnum.Game });
        shown.Signal(new BeginExpeditionSignal
        {
            ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = 8,
        });
        foreach (var recipe in game.Get<BlueprintManager>().Blueprints) game.Fire(new BlueprintUnlockSignal(recipe.Type));
        game.Play(40);
        Assert.DoesNotContain(calls, IsFarewell); // The rewards for all recipes are still waiting.

        // The search starts anew after each claim, so the loop ends only when no unpaid end is
        // found.
        var ends = game.Get<LooseEnds>();
        while (ends.FindUnpaid() is { } end) game.Do(() => ends.Claim(end));
        game.Play(40);
        Assert.StartsWith("the crew of \"Across the atom scale\", ", Assert.Single(calls, IsFarewell).Subject, StringComparison.Ordinal);

        static bool IsFarewell(DialogueSignal call) => call.DialogueType == DialogueTypeEnum.FarewellDialogue;
    }
}
