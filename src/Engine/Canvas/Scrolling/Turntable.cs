namespace Corvamere.Engine;

/// <summary>Lets the player turn what is visible behind it. When released, it turns a little further.</summary>
public sealed class Turntable : Widget
{
    private Scroller _scroller;

    public Turntable()
    {
        CatchesPointer = true;
        Add(new Ticker());
    }

    /// <summary>How far it has been dragged to the right, in units of the widget.</summary>
    public float Turned => -_scroller.Place;

    protected internal override bool TakesDrags => true;

    protected internal override void OnPointerDown(Vector2 point) => _scroller.Grab(point.X);

    protected internal override void OnPointerMove(Vector2 point) => _scroller.Drag(point.X);

    protected internal override void OnPointerUp(Vector2 point, bool isOver) => _scroller.LetGo();

    protected internal override void Tick() => _scroller.Tick(float.MaxValue, float.MinValue);
}
