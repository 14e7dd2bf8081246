namespace Quenvell.UI;

/// <summary>Shows golden letters with confetti, long enough to read them.</summary>
public sealed class GoldenBanners(PlacedLabels labels, SignRoom room, SignalBus signalBus, Tweens tweens, Waits waits)
{
    public const float SecondsToSee = 3;

    /// <summary>Lets other labels make way for a banner over the world. The result moves it away from everything that it must not cover.</summary>
    internal BannerStand PutInWorld(Widget banner)
    {
        labels.AddHeadline(banner);
        return new BannerStand(banner, room);
    }

    /// <param name="banner">The letters. They are hidden before and after.</param>
    /// <param name="moment">A lifetime that ends together with the banner.</param>
    /// <param name="goal">Where the confetti flies.</param>
    public async Task Show(Widget banner, Lifetime moment, UITypeEnum goal = UITypeEnum.None, float seconds = SecondsToSee)
    {
        moment.Ending += () => banner.Active = false;
        banner.Active = true;
        banner.RebuildNow(); // Otherwise the position of the banner wouldn't be known yet.
        signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = banner, Target = goal });
        tweens.Value(0, 1, 0.25, alpha => banner.Alpha = alpha, moment);
        tweens.Value(0.5f, 1, 0.5, size => banner.Scale = new Vector3(size), moment).Eased(Ease.BackOut);
        await waits.Seconds(seconds, moment);
        tweens.Value(1, 0, 0.35, alpha => banner.Alpha = alpha, moment).Eased(Ease.CubicIn).WhenDone(moment.End);
    }
}
