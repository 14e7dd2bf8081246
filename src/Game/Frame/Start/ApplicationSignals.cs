namespace Quenvell.Game;

/// <summary>The network is back.</summary>
public sealed class InternetConnectionRestoredSignal;

/// <summary>The network is gone.</summary>
public sealed class InternetConnectionLostSignal;

/// <summary>Tells the loading screen how many steps will come.</summary>
public sealed class LoadingScreenSetupSignal
{
    public int Count;

    /// <summary>It is no journey, only a page that turns: there is nothing to read meanwhile.</summary>
    public bool IsPage;
}

/// <summary>One more step is done, or the loading screen is to fade out.</summary>
public sealed class LoadingScreenProgressSignal
{
    public bool FadeOut;
}

/// <summary>The main scene has started.</summary>
public sealed class MainSceneLoadedSignal;

/// <summary>The world's content is there.</summary>
public sealed class SubSceneLoadedSignal;
