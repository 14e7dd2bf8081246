using Corvamere.Engine;
using Microsoft.Extensions.Logging;
using Quenvell.Game;
using Quenvell.Play;

namespace Ostravane;

/// <summary>Lets a script play in place of a person. Players are given the program without it.</summary>
internal static class ScriptedRun
{
    /// <returns>The program's exit code.</returns>
    public static int Play(CommandLine command, IHost host, ILoggerFactory logging, GameOptions options, LogOutput output)
    {
        using var play = new Playthrough(host, logging, options, command.PictureFolder ?? Environment.CurrentDirectory);
        try
        {
            host.Open(Task.CompletedTask);
            play.Play(File.ReadAllText(command.Script!));
            Console.WriteLine(play.Report());
            return output.Errors == 0 ? ExitCodes.Fine : ExitCodes.Errors;
        }
        catch (Exception exception) when (exception is PlayException or FormatException or IOException)
        {
            Console.Error.WriteLine($"{command.Script}: {exception.Message}");
            return ExitCodes.ScriptFailed;
        }
    }
}
