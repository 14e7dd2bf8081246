using System.Reflection;
using Microsoft.Extensions.Logging.Abstractions;

namespace Quenvell.Tests;

public sealed class SignalsTest
{
    /// <summary>An undeclared signal otherwise fails only when it is fired.</summary>
    [Fact]
    public void Every_signal_is_declared_by_a_feature()
    {
        var bus = new SignalBus(NullLogger<SignalBus>.Instance);
        foreach (var installer in Features.All.OfType<IDeclareSignalsInstaller>()) installer.DeclareSignals(bus);

        var subscribe = typeof(SignalBus).GetMethods().Single(m =>
            m.Name == nameof(SignalBus.Subscribe) && m.GetParameters()[0].ParameterType == typeof(Action));
        var undeclared = typeof(Features).Assembly.GetTypes()
            .Where(type => type.Name.EndsWith("Signal", StringComparison.Ordinal))
            .Where(type => Record.Exception(() => subscribe.MakeGenericMethod(type).Invoke(bus, [() => { }, null])) is TargetInvocationException);

        Assert.Empty(undeclared);
    }
}
