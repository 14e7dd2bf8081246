namespace Quenvell.Game;

/// <summary>Checks the network regularly, and sends a signal when its state changes.</summary>
public sealed class InternetCheckerService(IConnectivityProbe probe, SignalBus signalBus, Waits waits, ILogger<InternetCheckerService> logger) : IDisposable
{
    private Lifetime? _checking;

    /// <summary>Seconds between two checks.</summary>
    public float CheckIntervalSeconds { get; set; } = 5;

    /// <summary>The result of the last check.</summary>
    public bool IsInternetConnection { get; private set; }

    /// <summary>The state that was reported last. The network counts as available until a check fails.</summary>
    public bool PreviousInternetConnectionState { get; private set; } = true;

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
