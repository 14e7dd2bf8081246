namespace Quenvell.UI;

/// <summary>A row with work that goes on somewhere in the world, the time that it takes, and a button that leads there.</summary>
public sealed class WorkRow : SceneComponent
{
    [Content] private readonly SceneObject _picture = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _goButton = null!;

    private Work? _work;
    private Action<Action>? _leave;

    /// <param name="leave">Closes the window, then runs the action that it gets.</param>
    public void Show(Work work, Action<Action> leave)
    {
        (_work, _leave) = (work, leave);
        _picture.Get<PromisePicture>()!.Show(work.Picture);
        (_name.Text, _note.Text) = (work.Name, work.Tell());
    }

    protected override void Created() => _goButton.Clicked += () => _leave!(_work!.Go);

    protected override void Updated()
    {
        if (_work is not null) _note.Text = _work.Tell();
    }
}
