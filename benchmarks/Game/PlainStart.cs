using Quenvell.Data;
using Quenvell.Game;

namespace Corvamere.Benchmarks;

/// <summary>The game without its intro and its lessons, which would wait for presses.</summary>
internal sealed class PlainStart : IBindsInstaller
{
    public static GameOptions Options => new() { Beginning = NewGameSO.PastLessons, Installers = [new PlainStart()] };

    public void Binds(Bindings bind) => bind.Given(new GameStatesSO { SkipIntro = true });
}
