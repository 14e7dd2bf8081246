namespace Quenvell.Game;

internal sealed class BlueprintLooseEnds(BlueprintManager blueprints, ProductErrands products) : ILooseEndSource
{
    private const int MostNamed = 3;

    public IEnumerable<LooseEnd> MakeLooseEnds() =>
    [
        Make(GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, "Find all isotopes", "No isotope is a secret any more.", "atom", isIsotope: true),
        Make(
            GameManagerSavableFlagKeysEnum.WasPaidForBlueprints, "Find all compounds", "Nothing is left that you couldn't mix.", "flask",
            isIsotope: false),
    ];

    private LooseEnd Make(GameManagerSavableFlagKeysEnum paid, string name, string outcome, string sign, bool isIsotope) =>
        new(paid, name, () => TellSecrets(isIsotope), outcome, sign, () => blueprints.CountFound(isIsotope))
        {
            FindErrand = () => products.FindResearch(isIsotope) ?? new Errand(MissionTypeEnum.ResearchBlueprint, name),
            FindPicture = () => new Promise(PromiseKindEnum.Recipe, "", "") { Resource = FindSecrets(isIsotope).First().MainProduct },
        };

    /// <summary>Recipes that the player doesn't have, either for the collider or for the mixer.</summary>
    private IEnumerable<BlueprintSO> FindSecrets(bool isIsotope) =>
        blueprints.Blueprints.Where(recipe => recipe.IsIsotope == isIsotope && !blueprints.IsBlueprintUnlocked(recipe.Type));

    private string TellSecrets(bool isIsotope)
    {
        var secrets = FindSecrets(isIsotope).Select(static recipe => recipe.DisplayName).ToList();
        var more = secrets.Count > MostNamed ? $" and {secrets.Count - MostNamed} more" : "";
        var next = products.FindResearch(isIsotope) is { Title: { Length: > 0 } step } ? $"Next: {step}." : "The research station looks for the one you want.";
        return $"Still a secret: {string.Join(", ", secrets.Take(MostNamed))}{more}. {next}";
    }
}
