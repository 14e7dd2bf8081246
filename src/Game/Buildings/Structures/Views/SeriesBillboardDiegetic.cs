namespace Quenvell.UI;

/// <summary>The billboard of a building that sells a series of things. Offers the next one if the player can buy it, otherwise a look at the series.</summary>
public abstract class SeriesBillboardDiegetic : QuestBillboardDiegetic
{
    /// <summary>Whether the player is there and the billboard opens as soon as <see cref="IsSilent"/> is false.</summary>
    private bool _isAwaited;

    protected abstract Button Opener { get; }

    /// <summary>What the player can do with the next one, or null if it is locked or too expensive.</summary>
    protected abstract string? Offer { get; }

    /// <summary>What the player can always do.</summary>
    protected abstract string Look { get; }

    /// <summary>Whether the building itself shows something that the billboard must not cover.</summary>
    protected virtual bool IsSilent => false;

    /// <summary>Everything that unlocks or buys the next one also changes a balance or completes a mission.</summary>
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
