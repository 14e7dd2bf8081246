namespace Quenvell.Game;

/// <summary>Lets the light of a star beat ever faster before the star explodes, so that the player can get there in time.</summary>
public sealed class StarPulse(RenderAssets assets, StarTimers timers, TimeProvider clock, StarPainter stars)
{
    private const float Seconds = 40;

    /// <summary>Beats in the first second, and how many are added in each further one.</summary>
    private const float FirstPace = 0.3f, Haste = 0.02f;

    /// <summary>Additional brightness of the star in its last beats.</summary>
    private const float Flare = 2;

    private readonly Material _wave = assets.Material("Stars/Shock");

    /// <summary>Draws the wave that the current beat sends out. Returns the additional brightness of the star.</summary>
    /// <param name="reach">Greatest radius of the wave.</param>
    public float Draw(Frame frame, StarData star, float reach)
    {
        if (star.CurrentStarState != StarStateEnum.Life || timers.SecondsToEnd(star) is not { } left || left >= Seconds) return 0;
        var passed = Seconds - (float)(left - clock.GetUtcNow().Millisecond / 1000d); // Timers count whole seconds.
        var beats = passed * (FirstPace + Haste / 2 * passed);
        var (beat, strength) = (beats - MathF.Floor(beats), passed / Seconds);
        var light = stars.LightOf(star.StarType, star.StarPosition);
        frame.Add(_wave, Instance.Mark(star.StarPosition, reach, light, 2 + 3 * strength, 1 - (1 - beat) * (1 - beat)));
        return Flare * strength * (1 - beat) * (1 - beat) * Math.Min(1, 8 * beat);
    }
}
