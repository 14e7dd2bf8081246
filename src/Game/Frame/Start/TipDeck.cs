namespace Quenvell.Main;

/// <summary>Returns the tips of the loading screen in random order, each once before any is repeated.</summary>
public sealed class TipDeck(LoadingScreenTips settings, SeededRandom random)
{
    private readonly Stack<string> _left = [];

    public string Draw()
    {
        if (_left.Count == 0)
        {
            var tips = settings.Tips.Select(static tip => tip.Tip).ToArray();
            random.Shuffle<string>(tips);
            foreach (var tip in tips) _left.Push(tip);
        }

        return _left.Pop();
    }
}
