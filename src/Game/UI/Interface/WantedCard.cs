namespace Quenvell.UI;

/// <summary>Makes a card golden that somebody is waiting for, and says who.</summary>
public sealed class WantedCard : SceneComponent
{
    [Content] private readonly Widget _wanted = null!;
    [Content] private readonly Label _wantedBy = null!;

    [Service] private readonly Styles _styles = null!;

    /// <param name="who">Name of whoever wants the card. Null for all other cards.</param>
    public void Show(string? who)
    {
        _wanted.Active = who is not null;
        Object.Get<ChoiceCard>()!.IsWanted = who is not null;
        _wantedBy.Text = $"Wanted by {who}";
        _styles.Apply(Object, who is null ? "group.plain" : "group.wanted");
    }
}
