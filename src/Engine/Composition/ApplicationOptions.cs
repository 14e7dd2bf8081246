using System.Reflection;

namespace Corvamere.Engine;

/// <summary>What a game is made of, and the surroundings that its host gives it.</summary>
public sealed class ApplicationOptions
{
    public required string ContentFolder { get; init; }

    /// <summary>In the order that bindings, signals and ticks follow.</summary>
    public required IReadOnlyList<object> Installers { get; init; }

    /// <summary>Where content finds its objects and components, besides the engine.</summary>
    public IReadOnlyList<Assembly> ContentAssemblies { get; init; } = [];

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public IAudioDevice Audio { get; init; } = new SilentAudioDevice();

    public required ILoggerFactory Logging { get; init; }
}
