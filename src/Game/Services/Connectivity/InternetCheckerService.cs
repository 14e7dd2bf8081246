namespace Quenvell.Game;

/// <summary>Keeps one flag that says whether the network is there, and tells when that changes.</summary>
public sealed class InternetCheckerService(IConnectivityProbe probe, SignalBus signalBus, Waits waits, ILogger<InternetCheckerService> logger) : IDisposable
{
    private Lifetime? _checking;

    /// <summary>The pause between two probes.</summary>
    public float CheckIntervalSeconds { get; set; } = 5;

    /// <summary>What the last probe found.</summary>
    public bool IsInternetConnection { get; private set; }

    /// <summary>What was told last. The network counts as there until a probe fails.</summary>
    public bool PreviousInternetConnectionState { get; private set; } = true;

    /// <summary>Probes from now on, until it is stopped.</summary>
    public void StartChecking()
    {
        if (_checking is not null) return;
        var checking = _checking = new Lifetime();
        waits.Start(() => CheckInternetLoop(checking));
    }

    public void StopChecking()
    {
        _checking?.End();
        _checking = null;
    }

    public void Dispose() => StopChecking();

    private async Task CheckInternetLoop(Lifetime checking)
    {
        while (true)
        {
            var result = await CheckInternet();
            if (checking.Ended) return;
            IsInternetConnection = result;
            if (result != PreviousInternetConnectionState) Tell(result);
            await waits.Milliseconds(CheckIntervalSeconds * 1000, checking);
        }
    }

    private async Task<bool> CheckInternet()
    {
        try
        {
            return await probe.Ask();
        }
        catch (Exception exception)
        {
            logger.LogDebug("The network did not answer: {Reason}", exception.Message);
            return false;
        }
    }

    private void Tell(bool isConnected)
    {
        PreviousInternetConnectionState = isConnected;
        logger.LogInformation("[Internet Connection] {State}", isConnected ? "Restored" : "Lost");
        if (isConnected) signalBus.Fire<InternetConnectionRestoredSignal>();
        else signalBus.Fire<InternetConnectionLostSignal>();
    }
}
