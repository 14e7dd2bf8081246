namespace Quenvell.Game;

/// <summary>Lets the player choose a collection table. Tables with finds to claim are marked.</summary>
public sealed class PhysicsTablePickerWindow : SceneComponent
{
    [Content] private readonly Button _buttonMendeleev = null!;
    [Content] private readonly Button _buttonIsotope = null!;
    [Content] private readonly Button _buttonBoson = null!;

    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly TableMaps _maps = null!;
    [Service] private readonly TableNews _news = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private (Button Button, PhysicsTableTypeEnum Table)[] Choices =>
    [
        (_buttonMendeleev, PhysicsTableTypeEnum.MendeleevTable), (_buttonIsotope, PhysicsTableTypeEnum.IsotopeTable),
        (_buttonBoson, PhysicsTableTypeEnum.BosonTable),
    ];

    protected override void Created()
    {
        foreach (var (button, table) in Choices) button.Clicked += () => Open(table);
    }

    protected override void Enabled()
    {
        _tables.ReadAhead();
        foreach (var (button, table) in Choices)
        {
            button.Find<TablePicture>("Picture").Show(_maps.Draw(table));
            button.Find("Mark")!.Active = _tables.HasClaims(table);
            var found = button.Find<Label>("Found");
            found.Text = _tables.CountFinds(table) is > 0 and var finds
                ? $"{finds} of the {_tables.CountFindable(table)} in your universe"
                : "Nothing found yet";
            button.Find("Complete")!.Active = _tables.IsComplete(table);
            var newest = _news.FindNewest(table);
            button.Find("Newest")!.Active = newest != ResourceTypeEnum.None;
            button.Find("Newest")!.GetInChildren<ResourceIcon>()!.Resource = newest;
            button.Find<Label>("NewestName").Text = ResourceTexts.NameOf(newest);
            button.Find<Label>("Next").Text = _tables.IsComplete(table) ? "You have found them all" : _news.TellNext(table);
        }
    }

    private void Open(PhysicsTableTypeEnum table)
    {
        _signalBus.Fire(new PhysicsTableSceneSignal { State = true, Table = table });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PhysicsTablePickerWindow));
    }
}
