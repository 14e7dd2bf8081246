namespace Quenvell.Play;

/// <summary>"give 500 Quark" adds a resource. "details Quark 900" opens its window for a player who lacks this amount.</summary>
internal sealed class ResourceWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words)
    {
        if (words is ["give", var amount, var name] && Enum.TryParse<ResourceTypeEnum>(name, out var resource))
            return Signal(ResourceSignal.Add(resource, PlayScript.Number(amount)));

        if (words is not ["details", var shown, .. var lack] || !Enum.TryParse<ResourceTypeEnum>(shown, out resource)) return null;
        return Signal(new ResourceDetailsWindowSignal
        {
            ResourceType = resource,
            MissingResource = lack is [var missing] ? -PlayScript.Number(missing) : 0,
        });
    }

    private static ActStep Signal<TSignal>(TSignal signal) => new(play => play.View.Get<SignalBus>().Fire(signal));
}
