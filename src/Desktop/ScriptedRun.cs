/*
 * Runs the command's script through a Playthrough, prints the report and turns the outcome into an
 * exit code.
 */
using Corvamere.Engine;
using Microsoft.Extensions.Logging;
using Quenvell.Game;
using Quenvell.Play;

namespace Ostravane;

/// <summary>Plays a script instead of a person. Only debug builds contain this.</summary>
internal static class ScriptedRun
{
    /// <returns>The exit code of the program.</returns>
    public static int Play(CommandLine command, IHost host, ILoggerFactory logging, GameOptions options, LogOutput output)
    {
        using var play = new Playthrough(host, logging, options, command.PictureFolder ?? Environment.CurrentDirectory);
        try
        {
            // The playthrough exists already, so the host gets a finished task.
            host.Open(Task.CompletedTask);
            play.Play(File.ReadAllText(command.Script!));
            Console.WriteLine(play.Report());
            // Errors in the log fail even a script that reached its end.
            return output.Errors == 0 ? ExitCodes.Fine : ExitCodes.Errors;
        }
        catch (Exception exception) when (exception is PlayException or FormatException or IOException)
        {
            // A missing script file also ends here; exceptions of other kinds reach the caller.
            Console.Error.WriteLine($"{command.Script}: {exception.Message}");
            return ExitCodes.ScriptFailed;
        }
    }
}
