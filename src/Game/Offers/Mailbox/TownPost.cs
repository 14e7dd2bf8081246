namespace Quenvell.Game;

/// <summary>Brings letters from the guide and later from the player's towns, at most one a day.</summary>
public sealed class TownPost(
    TownLettersSO letters, CivilizationsSO peoples, CivilizationManager towns, TownStages stages, PlanetManager planets, QuestMediator quests)
{
    private const string Guide = "Doctor Muon";

    /// <summary>Returns the letters that have arrived, the newest first.</summary>
    /// <param name="mails">What the player has done with the letters that arrived earlier.</param>
    /// <param name="next">A letter that arrives now, or null.</param>
    public IReadOnlyList<MailItemJsonObject> Find(List<MailData> mails, TownLetterSO? next) =>
        [.. mails.Select(mail => letters.Letters.Find(letter => letter.Id == mail.Id)).Append(next).OfType<TownLetterSO>().Reverse().Select(Write)];

    /// <summary>Returns the letter that would arrive next, or null if nobody has anything new to write.</summary>
    public TownLetterSO? FindNext(List<MailData> mails) => letters.Letters.Find(letter => !mails.Exists(mail => mail.Id == letter.Id) && IsDue(letter));

    /// <summary>Whether the letter is from a town or the guide.</summary>
    public bool Brought(MailItemJsonObject letter) => letters.Letters.Exists(own => own.Id == letter.Id);

    /// <summary>Returns a letter from a town or the guide as news, with the planet of the town.</summary>
    public Promise Announce(MailItemJsonObject letter)
    {
        var news = new Promise(PromiseKindEnum.Letter, letter.Title!, $"A letter from {(letter.Date == Guide ? "" : "the ")}{letter.Date}");
        return FindSender(letter) is { } town
            ? news with { Planet = planets.GetDataFromSave(town.UID), People = town.CivilizationType, Growth = stages.GrowthOf(town) }
            : news;
    }

    /// <summary>Returns the largest town of the people that wrote the letter. Null if there is none, or if the letter isn't from a town.</summary>
    public CivilizationData? FindSender(MailItemJsonObject letter) => letters.Letters.Find(own => own.Id == letter.Id) is { From: var people }
        ? towns.GetDataFromSave().FindAll(town => town.CivilizationType == people).MaxBy(stages.GrowthOf)
        : null;

    private bool IsDue(TownLetterSO letter) => letter.From == CivilizationTypeEnum.None
        ? quests.IsClaimed(letter.After) && !quests.IsClaimed(letter.Until)
        : towns.GetDataFromSave().Exists(town => town.CivilizationType == letter.From) && towns.GetDataFromSave().Sum(TownStages.DeliveriesTo) >= letter.Wishes;

    private MailItemJsonObject Write(TownLetterSO letter) => new()
    {
        Id = letter.Id,
        Title = letter.Title,
        Date = letter.From == CivilizationTypeEnum.None ? Guide : peoples.Civilizations[letter.From].Name, // The list shows it below the title.
        Message = letter.Message,
        CallToActionType = CallToActionTypeEnum.ClaimResource,
        ResourceRewards = letter.Gift,
        Picture = letter.Picture,
    };
}
