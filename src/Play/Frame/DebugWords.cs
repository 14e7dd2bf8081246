namespace Quenvell.Play;

/// <summary>"debug TEXT" runs the action of the debug menu with this text.</summary>
internal sealed class DebugWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words is ["debug", .. var text] ? Run(string.Join(' ', text.ToArray())) : null;

    private static ActStep Run(string text) => new(play =>
    {
        var action = play.View.Get<IEnumerable<DebugAction>>().FirstOrDefault(action => action.Text == text)
            ?? throw new PlayException($"no debug button is called '{text}'");
        action.Run();
    });
}
