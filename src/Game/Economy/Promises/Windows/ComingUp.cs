namespace Quenvell.UI;

/// <summary>Shows what is worth coming back for. Hidden if there is nothing.</summary>
public sealed class ComingUp : SceneComponent
{
    private const int MostPromises = 2;

    [Content] private readonly ItemList _promises = null!;

    [Service] private readonly Promises _known = null!;
    [Service] private readonly LastPromise _last = null!;

    public void Refresh()
    {
        var due = _known.FindDue(MostPromises);
        _promises.Show<DuePromise, Promise>(due, static (card, promise) => card.Show(promise));
        Object.Active = due.Count > 0;
        _last.Give();
    }
}
