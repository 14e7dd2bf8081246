namespace Corvamere.Engine;

/// <summary>
/// Something to press: a face with a lip below it. What it holds moves with the face.
/// Nothing is pressed by a button that is not <see cref="Widget.Interactable"/>; code may still <see cref="Click"/> it.
/// </summary>
public class Button : Panel
{
    private const float LipHeight = 6;
    private const float Rise = -2;
    private const float Sunk = 5;

    private Glide _sink;

    /// <summary>Pressed and let go on it, or clicked by code.</summary>
    public event Action? Clicked;

    /// <summary>The press began.</summary>
    public event Action? Pressed;

    /// <summary>The press ended, wherever that was, also because the button can no longer be used.</summary>
    public event Action? Released;

    /// <summary>The side of the face that shows below it; without one the button is flat.</summary>
    public Colour Lip { get; set; }

    /// <summary>How the face looks while the button can't be used, if it then looks different.</summary>
    public Gradient DisabledFill { get; set; }

    public Colour DisabledLip { get; set; }

    public bool IsPressed { get; protected set; }

    protected internal override bool TakesPresses => true;

    public virtual void Click() => Clicked?.Invoke();

    protected internal override void OnPointerDown(Vector2 point)
    {
        IsPressed = true;
        Pressed?.Invoke();
    }

    protected internal override void OnPointerUp(Vector2 point, bool isOver)
    {
        if (!IsPressed) return;
        LetGo();
        if (isOver && IsInteractable) Click();
    }

    protected internal override void ActiveChanged()
    {
        base.ActiveChanged();
        if (IsPressed && !ActiveInTree) LetGo();
    }

    protected override void Draw(Painter paint)
    {
        var goal = IsPressed ? Sunk : IsHovered && Interactable ? Rise : 0;
        var sink = _sink.Towards(goal, paint.Time, IsPressed ? 0.06f : 0.16f, IsPressed ? Ease.Linear : Ease.BackOut);
        var face = Surface;
        if (Interactable) Light(ref face, sink);
        else if (DisabledFill == default) paint.Fade(0.5f);
        else (face.Fill, face.Glow, face.Edge, face.Sheen) = (DisabledFill, default, Palette.Muted.WithAlpha(0.35f), face.Sheen * new Vector2(0.4f, 1));

        if (Lip.Alpha > 0)
        {
            paint.Surface(Area.Moved(0, LipHeight), new Surface { Radius = face.Radius, Fill = Interactable ? Lip : DisabledLip, Shadow = face.Shadow });
            face.Shadow = default;
        }

        paint.Shift(0, Lip.Alpha > 0 ? sink : sink / 3);
        paint.Surface(Area, face);
    }

    /// <summary>A tenth lighter under the pointer; pressed a tenth darker, without its glow and half its sheen.</summary>
    private static void Light(ref Surface face, float sink)
    {
        var pressed = Math.Clamp(sink / Sunk, 0, 1);
        face.Fill = face.Fill.Lit(sink < 0 ? 1 + 0.1f * sink / Rise : 1 - 0.14f * pressed);
        face.Sheen *= new Vector2(1 - 0.6f * pressed, 1);
        face.Glow = face.Glow.WithAlpha(face.Glow.Alpha * (1 - pressed));
    }

    private void LetGo()
    {
        IsPressed = false;
        Released?.Invoke();
    }
}
