namespace Corvamere.Engine.Tests;

/// <summary>
/// Finds problems in a layout without a window: cut off or tiny text, widgets beyond the edge of the screen, texts and buttons that overlap, images that partly
/// cover text, and buttons that are too small to hit.
/// </summary>
internal static class CanvasCheck
{
    private const float SmallestButton = 44;

    /// <summary>Height in pixels of the screen, from ascent to descent.</summary>
    private const float SmallestLetter = 12;

    /// <summary>Pixels by which widgets may overlap, since borders may touch.</summary>
    private const float Tolerance = 1;

    /// <summary>Returns one line for each problem in the visible part of the widget.</summary>
    public static IReadOnlyList<string> Find(Widget root)
    {
        root.RebuildNow();
        var findings = new List<string>();
        Check(root, root.Canvas?.ScreenBox ?? root.ScreenBox, findings);
        return findings;
    }

    /// <summary>Returns the widgets to read, to press or to look at, with their places on the screen.</summary>
    private static List<(Widget Widget, Box Place)> Check(Widget widget, in Box visible, List<string> findings)
    {
        var box = widget.ScreenBox;
        if (widget is Label text) CheckText(text, findings);
        if (widget is Button or Slider or TextField && (widget.Area.Width < SmallestButton || widget.Area.Height < SmallestButton))
            findings.Add($"{NameOf(widget)} is {widget.Area.Width:0} x {widget.Area.Height:0}, too small to hit");
        if (IsSolid(widget) && !IsWithin(box, visible)) findings.Add($"{NameOf(widget)} reaches out of the screen");

        // Content that a scroll view hides can be scrolled into view.
        var isScrolled = widget is ScrollView or Carousel;
        var held = new List<(Widget Widget, Box Place)>();
        foreach (var child in widget.Children.OfType<Widget>().Where(child => child.Active && child.Alpha > 0))
        {
            var below = Check(child, isScrolled ? Box.Everywhere : visible, findings);
            foreach (var (one, place) in held)
            {
                foreach (var (other, otherPlace) in below) CheckOverlap(one, place, other, otherPlace, findings);
            }

            held.AddRange(below);
        }

        if (isScrolled) return [];
        if (widget is Button)
        {
            foreach (var (written, _) in held.Where(one => one.Widget is Label && SurfaceOf(one.Widget) == widget && !IsWithin(one.Place, box)))
                findings.Add($"{NameOf(written)} does not fit into {NameOf(widget)}");
        }

        // A button stands for the texts on it, since a widget that covers them covers the button too.
        if (widget is Button or Slider or TextField) return [(widget, box)];
        if (widget is Label { Text.Length: > 0 } label) held.Insert(0, (label, Taken(label)));
        else if (widget is Image or Panel) held.Insert(0, (widget, box));
        return held;
    }

    private static bool IsWithin(in Box box, in Box visible) => visible.Inset(-Tolerance).Contains(box);

    private static void CheckText(Label label, List<string> findings)
    {
        if (label.Text.Length == 0) return;
        var letter = label.SetSize * ScaleOf(label);
        if (letter < SmallestLetter) findings.Add($"{NameOf(label)} has letters of {letter:0.0} pixels, too small to read");
        if (label.TextSize.X > label.Area.Width + Tolerance) findings.Add($"{NameOf(label)} is cut off: {label.TextSize.X:0} wide in {label.Area.Width:0}");
        else if (label.TextLines > 1 && label.TextSize.Y > label.Area.Height + label.SetSize * 0.3f)
            findings.Add($"{NameOf(label)} is cut off: {label.TextSize.Y:0} high in {label.Area.Height:0}");
    }

    private static void CheckOverlap(Widget one, in Box place, Widget other, in Box otherPlace, List<string> findings)
    {
        var common = place.Common(otherPlace);
        if (common.Width <= Tolerance || common.Height <= Tolerance) return;
        if (IsSolid(one) && IsSolid(other)) findings.Add($"{NameOf(one)} and {NameOf(other)} cover each other");

        // A shape that covers the whole text is an intended veil.
        else if (one is Label && !IsSolid(other) && !otherPlace.Contains(place)) findings.Add($"{NameOf(other)} covers a part of {NameOf(one)}");
    }

    /// <summary>Whether there is something to read or to press.</summary>
    private static bool IsSolid(Widget widget) => widget is Label { Text.Length: > 0 } or Button or Slider or TextField;

    /// <summary>Returns the panel or button on which a text is written. A badge is a panel of its own, so its text may reach beyond the button.</summary>
    private static SceneObject? SurfaceOf(Widget text)
    {
        var at = text.Parent;
        while (at is not null and not Panel and not Button) at = at.Parent;
        return at;
    }

    /// <summary>Returns where the letters of a text are on the screen, without the room above and below them.</summary>
    private static Box Taken(Label label)
    {
        var text = label.TextOnScreen;
        return text.Inset(text.Height * 0.1f);
    }

    private static float ScaleOf(Label label) => label.Area.Width > 0 ? label.ScreenBox.Width / label.Area.Width : 1;

    private static string NameOf(Widget widget) => widget switch
    {
        Label label => $"\"{label.Text}\"",
        { Name.Length: > 0 } => widget.Name,
        _ => $"{widget.GetType().Name} in {widget.Parent?.Name}",
    };
}
