namespace Quenvell.Game;

/// <summary>Finds what the guide looks up by name: pages of the compendium, peoples, planets and resources.</summary>
public sealed class GuideReference(
    CompendiumSO compendium, CivilizationsSO peoples, UnmetPeoples unmet, PlanetsSO planets, ResourcesMediator wallet, BlueprintMediator blueprints,
    GuideDirections directions)
{
    private const int SentencesToQuote = 2, MostPlaces = 3;

    internal IEnumerable<string> Names => compendium.CompendiumPages.Select(static page => page.Title)
        .Concat(peoples.Civilizations.Values.Select(static people => people.Name))
        .Concat(planets.Planets.Values.Select(static planet => planet.PlanetTitle)).Concat(Enum.GetValues<ResourceTypeEnum>().Select(NameOf))
        .SelectMany(NamesOf);

    /// <summary>Returns the text about what the question names, or null if no match weighs more than <paramref name="least"/>.</summary>
    internal string? Find(Question question, int least)
    {
        var (page, ofPage) = FindBest(compendium.CompendiumPages, page => question.Weigh(NamesOf(page.Title)));
        var (people, ofPeople) = FindBest(
            peoples.Civilizations.Values, people => question.Weigh([.. NamesOf(people.Name), .. NamesOf(people.Name.Split(' ')[^1])]));
        var (planet, ofPlanet) = FindBest(planets.Planets.Values, planet => question.Weigh(NamesOf(planet.PlanetTitle)));
        var (resource, ofResource) = FindResource(question);
        if (ofPage > least && ofPage >= Math.Max(ofPeople, ofResource)) return Quote(page!);
        if (ofPeople > least && ofPeople >= ofResource) return Introduce(people!);
        if (ofPlanet > least && ofPlanet >= ofResource) return $"{planet!.PlanetTitle}? {planet.PlanetDescription} You build it on a free orbit.";
        return ofResource > least && wallet.GetResourceDetails(resource) is { Description.Length: > 0 } details
            ? $"{NameOf(resource)}? {details.Description}"
            : null;
    }

    /// <summary>
    /// Returns how to get the resource that the question names. Null if the match weighs less than <paramref name="least"/> or if
    /// nobody can get the resource.
    /// </summary>
    internal string? FindSource(Question question, int least)
    {
        var (resource, weight) = FindResource(question);
        if (weight == 0 || weight < least || wallet.GetResourceDetailsWindow(resource) is not { ResourceDetailsContainer.Count: > 0 } details) return null;
        var way = details.Advice.Length > 0
            ? $"{NameOf(resource)}? {details.Advice}."
            : $"{NameOf(resource)} comes from {StringUtils.ToEnumeration([.. wallet.GetPlaces(resource).Take(MostPlaces)], MostPlaces)}.";
        return $"{way} {TellOpening(resource)}".TrimEnd();
    }

    private static (T? Best, int Weight) FindBest<T>(IEnumerable<T> all, Func<T, int> weigh) =>
        all.Select(one => (one, weigh(one))).MaxBy(static one => one.Item2);

    private (ResourceTypeEnum Resource, int Weight) FindResource(Question question) =>
        FindBest(Enum.GetValues<ResourceTypeEnum>(), resource => question.Weigh(NamesOf(NameOf(resource)).Union(NamesOf($"{resource}"))));

    private string TellOpening(ResourceTypeEnum resource) => blueprints.FindRecipe(resource) is { } recipe
        ? directions.TellOpening(recipe.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure)
        : directions.TellOpening(wallet.GetResourceDetails(resource)?.LayerType ?? default, resource);

    private string Introduce(CivilizationSO people) => unmet.FindStrangers().Contains(people)
        ? $"{people.CivilizationDescription} {unmet.TellWishes(people)}"
        : $"{people.Name}? {people.CivilizationDescription}";

    /// <summary>The name as shown on the machine that makes the resource, if there is one.</summary>
    private string NameOf(ResourceTypeEnum resource) => blueprints.FindRecipe(resource)?.DisplayName ?? ResourceTexts.TitleOf(resource);

    /// <summary>Returns singular and plural.</summary>
    private static string[] NamesOf(string name)
    {
        var phrase = Question.ToPhrase(name);
        if (phrase.StartsWith("the ", StringComparison.Ordinal)) phrase = phrase[4..];
        return phrase.EndsWith('s') ? [phrase, phrase[..^1]] : [phrase, phrase + "s"];
    }

    /// <summary>Returns the beginning of the page and its last sentence, which tells what the subject is good for in the game.</summary>
    private static string Quote(CompendiumPage page)
    {
        var sentences = page.Text.TrimEnd('.').Split(". ");
        return string.Join(". ", sentences.Take(SentencesToQuote).Append(sentences[^1])) + ".";
    }
}
