namespace Corvamere.Engine;

public static class Steps
{
    /// <summary>Returns the value, moved towards the goal by at most this step.</summary>
    public static float Toward(this float value, float goal, float step) => Math.Clamp(goal, value - step, value + step);
}
