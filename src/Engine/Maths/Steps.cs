namespace Corvamere.Engine;

/// <summary>Changes a value a little in each tick, for goals that can change at any time.</summary>
public static class Steps
{
    /// <summary>Returns the value, moved towards the goal by at most this step.</summary>
    public static float Toward(this float value, float goal, float step) => Math.Clamp(goal, value - step, value + step);

    /// <summary>Returns the value, moved towards the goal so that half of the way is left after each half-life.</summary>
    /// <param name="time">Time since the last step, in half-lives.</param>
    public static float Glide(this float value, float goal, float time) => float.Lerp(goal, value, MathF.Pow(0.5f, time));
}
