namespace Quenvell.Play;

/// <summary>Chooses the card with this name in the open window, and scrolls to it if necessary.</summary>
internal sealed class PickStep(string name) : PressStep(name, view => Find(view, name))
{
    private static Widget? Find(PlayView view, string name)
    {
        var card = view.Get<WindowsModel>().Windows.Where(static window => window.IsOpen)
            .SelectMany(static window => window.Object.GetAllInChildren<ChoiceCard>()).FirstOrDefault(card => card.Object.Find<Label>("Name").Text == name);
        var button = card?.Object.Find<Button>("Button");
        return button is null || view.CanPress(button) ? button : TakeStep.ScrollTo(button);
    }
}
