namespace Quenvell.UI;

/// <summary>Offers the next one of a series while it is open to the player, and else what he has of the series.</summary>
public abstract class SeriesBillboardDiegetic : QuestBillboardDiegetic
{
    /// <summary>He is there, and sees it as soon as the building is silent.</summary>
    private bool _isAwaited;

    protected abstract Button Opener { get; }

    /// <summary>What he can do with the next one. Null until it is open.</summary>
    protected abstract string? Offer { get; }

    /// <summary>What he can always do.</summary>
    protected abstract string Look { get; }

    /// <summary>The building itself has something to say, over which no panel may stand.</summary>
    protected virtual bool IsSilent => false;

    /// <summary>Whatever opens the next one or takes it changes a balance too.</summary>
    protected override void Listen()
    {
        base.Listen();
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, Object.Lifetime);
        SignalBus.Subscribe<MissionCompleteSignal>(Refresh, Object.Lifetime);
    }

    protected override void OnEnter(string uid)
    {
        _isAwaited = IsSilent;
        if (!_isAwaited) base.OnEnter(uid);
    }

    protected override void OnExit(string uid)
    {
        _isAwaited = false;
        base.OnExit(uid);
    }

    protected override void Enabled() => Opener.Find<Label>("Text").Text = Offer ?? Look;

    private void Refresh()
    {
        if (!Object.Active && !_isAwaited) return;
        _isAwaited = IsSilent;
        if (_isAwaited) Hide();
        else if (Object.Active) Enabled();
        else Show($"{Structure}");
    }
}
