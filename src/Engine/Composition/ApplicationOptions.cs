using System.Reflection;

namespace Corvamere.Engine;

/// <summary>The parts of a game, and what its host provides.</summary>
public sealed class ApplicationOptions
{
    public required string ContentFolder { get; init; }

    /// <summary>Bindings, signals and ticks follow the order of this list.</summary>
    public required IReadOnlyList<object> Installers { get; init; }

    /// <summary>Assemblies besides the engine in which content finds its objects and components.</summary>
    public IReadOnlyList<Assembly> ContentAssemblies { get; init; } = [];

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public IAudioDevice Audio { get; init; } = new SilentAudioDevice();

    public required ILoggerFactory Logging { get; init; }
}
