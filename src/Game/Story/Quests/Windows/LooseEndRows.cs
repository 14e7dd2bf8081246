namespace Quenvell.UI;

/// <summary>Shows the loose ends of the story in the quest window. The player claims what is done, and is led to what isn't.</summary>
public sealed class LooseEndRows(
    LooseEnds looseEnds, ErrandPlaces places, ErrandTexts texts, WorkAtHand atHand, PeopleErrands peoples, UnmetPeoples unmet,
    LooseEndPictures pictures, SignalBus signalBus)
{
    private const int Height = 88, HeightOfTerms = 52;

    /// <param name="section">Gets a row for each.</param>
    /// <param name="claimed">Shows them again.</param>
    public void Show(Section section, Action claimed)
    {
        var ends = looseEnds.FindAll();
        section.Show("Loose ends", $"{ends.Count - looseEnds.CountLeft()}/{ends.Count}");
        section.Rows.Show<TaskRow, LooseEnd>(ends, (row, end) =>
        {
            var isUnpaid = looseEnds.IsUnpaid(end);
            row.Show(end.Name, Describe(end), end.Sign, end.Done, end.All);
            var reward = end.IsDone && !isUnpaid ? new GoalReward() : looseEnds.RewardOf(end);
            row.ShowRewards(CollectionUtils.ToAmounts(reward.Resources), reward.Experience);
            row.SetState(isUnpaid ? GoalStateEnum.Ready : end.IsDone ? GoalStateEnum.Done : GoalStateEnum.Open, hasVideo: false);
            row.Claimed = () =>
            {
                looseEnds.Claim(end);
                claimed();
            };
            row.Chosen = end.IsDone ? null : () => Lead(end);
            row.Supplies = end.Errand is { } errand ? places.FindLack(errand) : ResourceTypeEnum.None;
            row.IsFollowed = looseEnds.IsFollowed(end);
            ShowPicture(row, pictures.Find(end));
            ShowTerms(row, end is { Paid: GameManagerSavableFlagKeysEnum.WasPaidForPeoples, IsDone: false } ? peoples.Wanted : null);
        });
    }

    /// <param name="row">Shows its sign where there is no picture.</param>
    /// <param name="picture">What comes next.</param>
    private static void ShowPicture(TaskRow row, Promise? picture)
    {
        row.Target = picture?.Resource ?? ResourceTypeEnum.None;
        var portrait = row.Object.Find("Portrait")!;
        portrait.Active = picture is { Resource: ResourceTypeEnum.None };
        if (!portrait.Active) return;
        row.Object.Find("Icon")!.Active = false;
        portrait.Get<PromisePicture>()!.Show(picture!);
    }

    /// <param name="row">Is larger with them.</param>
    /// <param name="guest">Who would come next. Null where nobody does.</param>
    private void ShowTerms(TaskRow row, CivilizationSO? guest)
    {
        ((Widget)row.Object).Height = guest is null ? Height : Height + HeightOfTerms;
        if (guest is null) return;
        var (planet, isThere) = unmet.NamePlanet(guest);
        row.ShowTerms(UnmetPeoples.PriceOf(guest), planet, isThere);
    }

    private string Describe(LooseEnd end)
    {
        if (end.IsDone) return end.Outcome;
        if (end.Errand is not { } errand || texts.TellWait(errand) is not { Length: > 0 } wait) return end.Describe();
        return places.FindLack(errand) == ResourceTypeEnum.None ? $"{wait}. Meanwhile \"Go there\" takes you to what else can be done." : $"{wait}.";
    }

    /// <summary>To the place where something can be done for it, or to the window that sells it.</summary>
    private void Lead(LooseEnd end)
    {
        looseEnds.Choose(end);
        if (end.Paid != GameManagerSavableFlagKeysEnum.WasPaidForSuit)
        {
            atHand.SetOut(end.Errand);
            return;
        }

        signalBus.Fire(new CloseAllWindowsSignal());
        signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.UpgradesWindow, State = true });
    }
}
