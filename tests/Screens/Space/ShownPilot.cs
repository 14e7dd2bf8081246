namespace Quenvell.Screens;

/// <summary>The pilot in a scene without a game. The scene moves them in every tick.</summary>
internal sealed class ShownPilot(PilotPainter painter)
{
    private readonly PilotMotion _motion = new();

    public float Scale
    {
        get => painter.Scale;
        set
        {
            painter.Scale = value;
            painter.Trail.HalfWidth = PilotPainter.TrailHalfWidth * value;
        }
    }

    public bool HasShadow { set => painter.HasShadow = value; }

    public Vector3 Place => _motion.Now.Place;

    public void Jump(Vector3 place)
    {
        _motion.Jump(place);
        painter.Trail.Clear();
    }

    /// <param name="velocity">Decides how the pilot leans.</param>
    public void MoveTo(Vector3 place, Vector3 velocity)
    {
        _motion.Tick(place, velocity);
        painter.Trail.Tick(painter.TrailStart(_motion.Now));
    }

    /// <param name="way">Returns the pilot's place after this number of seconds.</param>
    public void Follow(Func<float, Vector3> way, float seconds)
    {
        var place = way(seconds);
        MoveTo(place, (place - way(seconds - GameTime.TickSeconds)) / GameTime.TickSeconds);
    }

    public void Draw(Frame frame) => painter.Draw(frame, _motion.Before, _motion.Now);
}
