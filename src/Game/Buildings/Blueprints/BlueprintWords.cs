/*
 * Turns the two words into a step that fires the unlock signal and is done at once, whether or not
 * BlueprintManager accepts the type.
 */
namespace Quenvell.Game;

/// <summary>"know Carbon12" gives the player a blueprint.</summary>
internal sealed class BlueprintWords : IPlayWords
{
    /// <summary>
    /// The name is case-sensitive, and other input yields null.
    /// </summary>
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["know", var name] && Enum.TryParse<BlueprintTypeEnum>(name, out var type) ? new KnowStep(type) : null;

    private sealed class KnowStep(BlueprintTypeEnum type) : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            play.View.Get<SignalBus>().Fire(new BlueprintUnlockSignal(type));
            return true;
        }
    }
}
