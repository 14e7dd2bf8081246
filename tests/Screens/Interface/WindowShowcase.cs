namespace Quenvell.Screens;

/// <summary>Closes and opens the window again and again, so that its ways in and out can be judged.</summary>
internal sealed class WindowShowcase(RunningGame game, Templates templates, Scenes scenes, Waits waits) : IInitializable
{
    public void Initialize()
    {
        var window = templates.Create("Screens/Interface/GravitonWindow.xml", scenes.Root).Find("Window")!;
        window.Find<Button>("Close").Clicked += () => window.Active = false;
        waits.Start(async () =>
        {
            await game.Open();
            while (true)
            {
                await waits.Seconds(window.Active ? 4 : 1, scenes.Root.Lifetime);
                window.Active = !window.Active;
            }
        });
    }
}
