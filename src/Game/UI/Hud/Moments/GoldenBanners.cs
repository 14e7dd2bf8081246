namespace Quenvell.UI;

/// <summary>Shows golden letters with confetti, long enough to read them.</summary>
public sealed class GoldenBanners(SignalBus signalBus, Tweens tweens, Waits waits)
{
    private const float SecondsToSee = 3;

    /// <summary>Seconds until the player looks at a text, and letters per second that anybody can read, as in subtitles.</summary>
    private const float SecondsToNotice = 1, ReadingSpeed = 18;

    /// <summary>Returns for how many seconds a banner must be visible, so that everybody can read all of it.</summary>
    public static float TimeFor(Widget banner) => Math.Max(SecondsToSee, SecondsToNotice + CountLetters(banner) / ReadingSpeed);

    /// <param name="banner">The letters. They are hidden before and after.</param>
    /// <param name="moment">A lifetime that ends together with the banner.</param>
    /// <param name="goal">Where the confetti flies.</param>
    /// <param name="least">The banner is visible for at least this many seconds.</param>
    public async Task Show(Widget banner, Lifetime moment, UITypeEnum goal = UITypeEnum.None, float least = 0)
    {
        moment.Ending += () => banner.Active = false;
        banner.Active = true;
        banner.RebuildNow(); // Otherwise the position of the banner wouldn't be known yet.
        signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.Confetti, EmitterRect = banner, Target = goal });
        tweens.Value(0, 1, 0.25, alpha => banner.Alpha = alpha, moment);
        tweens.Value(0.5f, 1, 0.5, size => banner.Scale = new Vector3(size), moment).Eased(Ease.BackOut);
        await waits.Seconds(Math.Max(least, TimeFor(banner)), moment);
        tweens.Value(1, 0, 0.35, alpha => banner.Alpha = alpha, moment).Eased(Ease.CubicIn).WhenDone(moment.End);
    }

    private static int CountLetters(SceneObject part)
    {
        if (!part.Active) return 0;
        var letters = part is Label label ? label.Text.Length : 0;
        foreach (var child in part.Children) letters += CountLetters(child);
        return letters;
    }
}
