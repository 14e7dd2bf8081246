namespace Quenvell.Game;

public sealed class InternetConnectionRestoredSignal;

public sealed class InternetConnectionLostSignal;

/// <summary>Tells the loading screen how many steps to expect.</summary>
public sealed class LoadingScreenSetupSignal
{
    public int Count;

    /// <summary>Whether the change is short, like turning a page. The loading screen then shows neither progress nor a tip.</summary>
    public bool IsPage;
}

/// <summary>Completes one step of loading, or makes the loading screen fade out.</summary>
public sealed class LoadingScreenProgressSignal
{
    public bool FadeOut;
}

/// <summary>Sent when the title is shown.</summary>
public sealed class MainSceneLoadedSignal;

/// <summary>Sent when the content of the world is loaded.</summary>
public sealed class SubSceneLoadedSignal;
