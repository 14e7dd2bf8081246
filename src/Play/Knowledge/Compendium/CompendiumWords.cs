namespace Quenvell.Play;

/// <summary>"read Tachyon" opens the compendium at this page.</summary>
internal sealed class CompendiumWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["read", var name] && Enum.TryParse<CompendiumTypeEnum>(name, out var page) ? new ReadStep(page) : null;

    private sealed class ReadStep(CompendiumTypeEnum page) : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            play.View.Get<SignalBus>().Fire(new CompendiumWindowSignal { CompendiumTypeEnum = page });
            return true;
        }
    }
}
