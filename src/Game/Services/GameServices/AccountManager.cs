namespace Quenvell.Game;

/// <summary>Signs the player in at the start, and later when they ask for it.</summary>
public sealed class AccountManager(IGameServices services, SignalBus signalBus, Waits waits, Lifetime lifetime, ILogger<AccountManager> logger) : IInitializable
{
    /// <summary>Whether the player is signed in.</summary>
    public bool IsInitialized { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<ManualAccountAuthenticationSignal>(OnManualAccountAuthenticationSignal, lifetime);
        waits.Start(() => SignIn(asks: false));
    }

    private void OnManualAccountAuthenticationSignal()
    {
        if (!IsInitialized) waits.Start(() => SignIn(asks: true));
    }

    private async Task SignIn(bool asks)
    {
        var isSignedIn = await services.SignIn(asks);
        logger.LogInformation("Processing authentication: {Result}", isSignedIn ? "Success" : "Failure");
        if (IsInitialized || !isSignedIn) return;
        IsInitialized = true;
        signalBus.Fire<AccountAuthenticationSuccessSignal>();
    }
}
