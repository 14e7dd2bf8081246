/*
 * Turns "give", an amount and a resource name into a step that pays through a ResourceSignal when
 * it runs.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>"give 500 Quark" for scripts that want to see what comes later.</summary>
internal sealed class ResourceWords : IPlayWords
{
    /// <summary>
    /// Other words or an unknown name give null, but an amount that isn't a number throws.
    /// </summary>
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["give", var amount, var name] && Enum.TryParse<ResourceTypeEnum>(name, out var resource)
            ? new GiveStep(resource, double.Parse(amount, CultureInfo.InvariantCulture))
            : null;

    private sealed class GiveStep(ResourceTypeEnum resource, double amount) : IPlayStep
    {
        public bool IsDone(Playthrough play)
        {
            // A running booster multiplies this amount too.
            play.View.Get<SignalBus>().Fire(new ResourceSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = resource, Value = amount });
            return true;
        }
    }
}
