using Quenvell.Data;
using Quenvell.Game;

namespace Corvamere.Benchmarks;

/// <summary>The game without its intro, which would wait for a press.</summary>
internal sealed class PlainStart : IBindsInstaller
{
    public static GameOptions Options => new() { Installers = [new PlainStart()] };

    public void Binds(Bindings bind) => bind.Given(new GameStatesSO { SkipIntro = true });
}
