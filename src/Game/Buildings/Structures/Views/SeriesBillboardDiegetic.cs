namespace Quenvell.UI;

/// <summary>Offers the next one of a series while it is open to the player, and else what he has of it.</summary>
public abstract class SeriesBillboardDiegetic : QuestBillboardDiegetic
{
    protected abstract Button Opener { get; }

    protected abstract string Offer { get; }

    /// <summary>Whatever opens the next one or takes it changes a balance too.</summary>
    protected override void Enabled()
    {
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh() => Opener.Find<Label>("Text").Text = Offer;
}
