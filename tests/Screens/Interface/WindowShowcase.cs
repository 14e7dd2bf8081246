namespace Quenvell.Screens;

/// <summary>Opens the window again and again, so that its ways in and out can be judged.</summary>
internal sealed class WindowShowcase(Templates templates, Scenes scenes, Waits waits) : IInitializable
{
    public void Initialize()
    {
        var window = templates.Create("Screens/Interface/GravitonWindow.xml", scenes.Root).Find("Window")!;
        ((Button)window.Find("Close")!).Clicked += () => waits.Start(async () =>
        {
            window.Active = false;
            await waits.Seconds(1, scenes.Root.Lifetime);
            window.Active = true;
        });
    }
}
