/*
 * Builds two goals, one for isotopes and one for compounds, from the same template. Each passes
 * its own count and its own test for a missing recipe to Make, which derives the text, the next
 * errand and the picture from that test. The answers are worked out when asked for, so they follow
 * the player's progress.
 */
namespace Quenvell.Game;

/// <summary>An isotope counts when the atlas shows it, a compound when the player knows its recipe.</summary>
internal sealed class BlueprintLooseEnds(BlueprintManager blueprints, ProductErrands products, PhysicsTableManager tables) : ILooseEndSource
{
    private const PhysicsTableTypeEnum Isotopes = PhysicsTableTypeEnum.IsotopeTable;
    private const int MostNamed = 3;

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        Make(
            GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, "Find all isotopes", "No isotope is a secret any more.", "atom",
            () => (tables.CountFinds(Isotopes), tables.CountFindable(Isotopes)),
            recipe => recipe.IsIsotope && !tables.WasFound(recipe.MainProduct)),
        Make(
            GameManagerSavableFlagKeysEnum.WasPaidForBlueprints, "Find all compounds", "Nothing is left that you couldn't mix.", "flask",
            () => blueprints.CountFound(isIsotope: false),
            recipe => !recipe.IsIsotope && !blueprints.IsBlueprintUnlocked(recipe.Type)),
    ];

    private LooseEnd Make(
        GameManagerSavableFlagKeysEnum paid, string name, string outcome, string sign, Func<(int Done, int All)> count, Func<BlueprintSO, bool> isMissing)
    {
        return new LooseEnd(paid, name, TellMissing, outcome, sign, count)
        {
            FindErrand = () => products.FindNext(FindMissing()) ?? new Errand(MissionTypeEnum.ResearchBlueprint, name),
            FindPicture = () => new Promise(PromiseKindEnum.Recipe, "", "") { Resource = FindMissing().First().MainProduct },
        };

        // The query is lazy and runs anew for each caller. FindPicture takes its first result, so
        // it needs at least one missing recipe.
        IEnumerable<BlueprintSO> FindMissing() => blueprints.Blueprints.Where(isMissing);

        string TellMissing()
        {
            var missing = FindMissing().ToList();
            var step = products.FindNext(missing);
            // No step means that research has to come first, while a step with an empty title adds
            // no hint.
            var next = step is null ? "The research station looks for the one you want."
                : step.Value.Title.Length > 0 ? $"Next: {step.Value.Title}."
                : ""; // A machine is at work.
            // The length check matters while a machine works: the hint is empty then, and the list
            // below must still name the recipe.
            if (missing is [var last] && last.MainProduct == step?.Resource && next.Length > 0) return next; // It names the last one already.
            // With five missing recipes, three are named and " and 2 more" follows.
            var more = missing.Count > MostNamed ? $" and {missing.Count - MostNamed} more" : "";
            // Trimming removes the space that an empty hint leaves behind.
            return $"Still to find: {string.Join(", ", missing.Take(MostNamed).Select(static recipe => recipe.DisplayName))}{more}. {next}".TrimEnd();
        }
    }
}
