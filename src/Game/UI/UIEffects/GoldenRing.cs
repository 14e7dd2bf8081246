namespace Quenvell.UI;

/// <summary>Draws a pulsing ring around a panel for some seconds, to show the player what to press.</summary>
public sealed class GoldenRing(Tweens tweens)
{
    private const double Seconds = 7;
    private const int Pulses = 8;

    /// <summary>Brightness between two pulses, so that the ring never disappears before its end.</summary>
    private const float Dimmest = 0.5f;

    private Panel? _panel;

    public void Play(Panel panel)
    {
        tweens.Stop(this);
        _panel?.Overlay = null;
        _panel = panel;
        tweens.Value(0, 1, Seconds, part => panel.Overlay = part < 1 ? Draw(panel.Radius, part) : null, panel.Lifetime).Eased(Ease.Linear).On(this);
    }

    private static Surface Draw(float radius, float part)
    {
        var light = Palette.Gold.WithAlpha(float.Lerp(Dimmest, 1, MathF.Abs(MathF.Sin(part * Pulses * MathF.PI))));
        return new Surface { Radius = radius, Border = 4, Edge = light, Glow = light, GlowSoftness = 26 };
    }
}
