namespace Quenvell.Play;

/// <summary>"know Carbon12" gives the player a blueprint. The number "known Carbon12" is 1 if they have it.</summary>
internal sealed class BlueprintWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["know", var name] && Enum.TryParse<BlueprintTypeEnum>(name, out var type)
            ? new ActStep(play => play.View.Get<SignalBus>().Fire(new BlueprintUnlockSignal(type)))
            : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["known", var name] && Enum.TryParse<BlueprintTypeEnum>(name, out var type)
            ? game => game.Get<BlueprintManager>().IsBlueprintUnlocked(type) ? 1 : 0
            : null;
}
