namespace Quenvell.Play;

/// <summary>"read Tachyon" opens the compendium at this page.</summary>
internal sealed class CompendiumWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["read", var name] && Enum.TryParse<CompendiumTypeEnum>(name, out var page)
            ? new ActStep(play => play.View.Get<SignalBus>().Fire(new CompendiumWindowSignal
            {
                CompendiumTypeEnum = page,
                CompendiumSectionType = play.View.Get<CompendiumSO>().Find(page)?.CompendiumSectionType ?? CompendiumSectionTypeEnum.None,
            }))
            : null;
}
