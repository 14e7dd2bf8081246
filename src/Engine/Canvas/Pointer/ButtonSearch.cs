namespace Corvamere.Engine;

/// <summary>Finds buttons, sliders and text fields that react to a press now. A disabled button does if it says what is missing.</summary>
internal sealed class ButtonSearch(Canvases canvases, CanvasPointer pointer)
{
    /// <summary>Buttons in a row may overlap by this many pixels, because of their shadows and lips.</summary>
    private const float Overlap = 8;

    /// <summary>Where a press may hit a button, as a part of its size. Other buttons can lie on the rest.</summary>
    private static readonly Vector2[] Places = [new(0.5f, 0.5f), new(0.15f, 0.5f), new(0.85f, 0.5f)];

    private readonly List<Widget> _found = [];

    /// <inheritdoc cref="KeyPointer.Within"/>
    public Widget? Within { get; set; }

    /// <inheritdoc cref="KeyPointer.Beside"/>
    public Widget? Beside { get; set; }

    /// <summary>Returns the list that contains the widget, or null.</summary>
    public static ScrollView? ListOf(Widget widget)
    {
        for (SceneObject? at = widget; at is not null; at = at.Parent) if (at is ScrollView list) return list;
        return null;
    }

    /// <summary>
    /// Returns the point of the screen where a press hits the button. If its list has scrolled it out of sight, this is its middle. Null if the player can't
    /// press the button.
    /// </summary>
    public Vector2? FindPlace(Widget button)
    {
        if (!button.ActiveInTree || !(button.IsInteractable || button is Button { ExplainsRefusal: true })) return null;
        var box = button.ScreenBox;
        foreach (var part in Places)
        {
            var place = box.Position + part * box.Size;
            if (pointer.FindPressed(place) == button) return MayChooseAt(place) ? place : null;
        }

        return ListOf(button) is { ScreenBox: var list } view && !list.Contains(box) && IsUncovered(view) && MayChooseAt(list.Centre)
            ? box.Centre
            : null;
    }

    /// <summary>Returns the button after the last one in the order of the content, or before it with a step of -1. After the end comes the beginning.</summary>
    public Widget? FindNext(Widget? last, int step)
    {
        FindAll();
        _found.RemoveAll(button => !button.IsInteractable && button != last);
        if (_found.Count == 0) return null;
        var index = last is null ? -1 : _found.IndexOf(last);
        if (index < 0 && step < 0) index = 0;
        return _found[(index + step + _found.Count) % _found.Count];
    }

    /// <summary>
    /// Returns the nearest button in this direction, or a good one to begin with if none was chosen before. A disabled button only if there is no other.
    /// </summary>
    public Widget? FindTowards(Widget? last, Vector2 direction)
    {
        FindAll();
        _found.RemoveAll(button => button == last || button is Button { IsAside: true });
        return last is null
            ? FindFirst()
            : _found.Select(button => (Button: button, Distance: Measure(last.ScreenBox, button.ScreenBox, direction)))
                .Where(static way => way.Distance is not null).OrderBy(static way => !way.Button.IsInteractable).ThenBy(static way => way.Distance)
                .FirstOrDefault().Button;
    }

    /// <summary>
    /// Returns the first button in a list of the window, or the one nearest to its middle. Without a window, the pointer is where the player looks.
    /// </summary>
    private Widget? FindFirst()
    {
        if (_found.Exists(static button => button.IsInteractable)) _found.RemoveAll(static button => !button.IsInteractable);
        var middle = Within?.ScreenBox.Centre ?? pointer.Position;
        return (Within is null ? null : _found.Find(static button => ListOf(button) is not null))
            ?? _found.MinBy(button => Vector2.DistanceSquared(button.ScreenBox.Centre, middle));
    }

    /// <summary>Returns the distance of a box in this direction, or null if it lies elsewhere. Sideways counts more, so that rows and columns hold.</summary>
    private static float? Measure(in Box from, in Box to, Vector2 direction)
    {
        var isAcross = direction.X != 0;
        var ahead = isAcross ? Gap(from.X, from.Right, to.X, to.Right, direction.X) : Gap(from.Y, from.Bottom, to.Y, to.Bottom, direction.Y);
        if (ahead < -Overlap) return null;
        var aside = isAcross ? Apart(from.Y, from.Bottom, to.Y, to.Bottom) : Apart(from.X, from.Right, to.X, to.Right);
        var slant = isAcross ? to.Centre.Y - from.Centre.Y : to.Centre.X - from.Centre.X;
        return MathF.Max(0, ahead) + 2 * aside + 0.1f * MathF.Abs(slant);

        static float Gap(float from, float fromEnd, float to, float toEnd, float sign) => sign > 0 ? to - fromEnd : from - toEnd;

        static float Apart(float from, float fromEnd, float to, float toEnd) => MathF.Max(0, MathF.Max(to - fromEnd, from - toEnd));
    }

    private bool MayChooseAt(Vector2 point) => Within?.ScreenBox.Contains(point) != false || Beside?.ScreenBox.Contains(point) is true;

    private bool IsUncovered(ScrollView list) => pointer.HitsAt(list.ScreenBox.Centre) is [var top, ..] && ListOf(top) == list;

    private void FindAll()
    {
        _found.Clear();
        foreach (var canvas in canvases.Shown) if (canvases.IsVisible(canvas)) FindIn(canvas);
    }

    private void FindIn(Widget widget)
    {
        if (!widget.Active || widget.Alpha <= 0 || widget.LetsThrough) return;
        if (widget is Panel { TakesPresses: true } && FindPlace(widget) is not null) _found.Add(widget);
        foreach (var child in widget.Children) if (child is Widget inner) FindIn(inner);
    }
}
