/*
 * Stores a sample of each saved field type and record type with one SaveStore, then loads them
 * with another and compares them in depth. The types come from two sources: the fields of
 * SavableObject subclasses, found by reflection, and the declarations in source files named
 * *Records.cs.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Microsoft.Extensions.Logging.Abstractions;

namespace Quenvell.Tests;

/// <summary>Everything that the game saves must be loaded completely, since a forgotten field is lost progress.</summary>
public sealed partial class SavedRecordsTest
{
    [Fact]
    public void Every_saved_field_and_record_survives_its_file()
    {
        var folder = Directory.CreateTempSubdirectory("saves-");
        try
        {
            var samples = new SampleValues();
            // The list is needed: enumerating again would create new samples with other counts,
            // and the comparison needs the very values that were stored.
            var values = SavedTypes().Select(samples.Create).ToList();
            var store = Open(folder.FullName);
            foreach (var value in values) store.Put("Records", value.GetType().ToString(), value, value.GetType());
            Assert.True(store.SaveAndWait());

            // A second store has not seen the values, so they must come from the files.
            store = Open(folder.FullName);
            foreach (var value in values)
            {
                Assert.True(store.TryGet("Records", value.GetType().ToString(), value.GetType(), out var loaded), $"{value.GetType()} cannot be saved.");
                Assert.Equivalent(value, loaded, strict: true);
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static IEnumerable<Type> SavedTypes()
    {
        var types = typeof(SavableObject).Assembly.GetTypes();
        var fields = types.Where(type => type.IsSubclassOf(typeof(SavableObject))).SelectMany(SavableObject.FieldsOf).Select(field => field.FieldType);
        // Single fails the test when a declared name does not match exactly one type in that
        // namespace.
        return fields.Concat(RecordNames().Select(name => types.Single(type => type.Name == name && type.Namespace == "Quenvell.Data"))).Distinct();
    }

    // Includes records whose manager doesn't exist yet.
    private static IEnumerable<string> RecordNames([CallerFilePath] string file = "") =>
        Directory.GetFiles(Path.Combine(Path.GetDirectoryName(file)!, "../../../../src/Game"), "*Records.cs", SearchOption.AllDirectories)
            .SelectMany(source => Declaration().Matches(File.ReadAllText(source)))
            .Select(match => match.Groups[1].Value);

    /// <summary>
    /// Only declarations at the start of a line match, so indented nested types are left out. The
    /// line "public readonly record struct Point(int X)" gives Point.
    /// </summary>
    [GeneratedRegex(@"^public .*(?:class|struct) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    private static SaveStore Open(string folder) => new(new SaveFolder(folder), new SaveSettings(), TimeProvider.System, NullLogger<SaveStore>.Instance);
}
