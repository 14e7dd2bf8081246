/*
 * Compares the save files before and after the managers store their fields once more, and returns
 * the names of the fields whose JSON text differs. Find takes the first reading, calls SaveFields
 * on the managers that the container can resolve, and reads again. Read calls SaveNow first, so
 * both readings come from files written just before.
 */
using System.Reflection;
using System.Text.Json;
using Autofac;

namespace Quenvell.Tests;

/// <summary>Finds saved fields that have changed although their manager hasn't saved them since. A restart would lose these changes.</summary>
internal static class ForgottenFields
{
    private static readonly MethodInfo Save = typeof(SavableObject).GetMethod("SaveFields", BindingFlags.Instance | BindingFlags.NonPublic)!;

    public static string[] Find(PlayedGame game)
    {
        var saved = Read(game);
        game.Do(() =>
        {
            foreach (var type in typeof(SavableObject).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(SavableObject))))
                if (game.Get<ILifetimeScope>().TryResolve(type, out var manager)) Save.Invoke(manager, [false]);
        });
        var present = Read(game);
        // A field that appears only in the second reading is not reported, and one that is missing
        // from it throws.
        return [.. saved.Where(field => field.Value != present[field.Key]).Select(static field => field.Key)];
    }

    private static Dictionary<string, string> Read(PlayedGame game)
    {
        var fields = new Dictionary<string, string>();
        game.Get<SaveManager>().SaveNow();
        foreach (var saveFile in Enum.GetValues<SaveFileEnum>())
        {
            if (game.Get<SaveManager>().ReadFile(saveFile) is not { } content) continue;
            using var file = JsonDocument.Parse(content);
            // The underscore picks the fields of managers: QuestManager_beginning is taken,
            // checksum is not.
            foreach (var field in file.RootElement.EnumerateObject().Where(static field => field.Name.Contains('_', StringComparison.Ordinal)))
                fields[field.Name] = field.Value.GetRawText();
        }

        return fields;
    }
}
