namespace Quenvell.Play;

/// <summary>Types into the focused text field and presses Enter.</summary>
internal sealed class TypeStep(string text) : IPlayStep
{
    public bool IsDone(Playthrough play)
    {
        var host = play.View.Get<IHost>();
        foreach (var letter in text.EnumerateRunes()) host.Give(new InputEvent(InputEventKind.Text, Character: letter));
        host.Give(new InputEvent(InputEventKind.KeyDown, Key.Enter));
        return true;
    }
}
