namespace Quenvell.Screens;

/// <summary>Puts the labels around the place where the flight begins.</summary>
internal sealed class WorldLabelsShowcase(Templates templates, Scenes scenes) : IInitializable
{
    public void Initialize()
    {
        var labels = templates.Create("Screens/Interface/WorldLabels.xml", scenes.Root);
        labels.Find("OnTheGround")!.Position = Flight.Ground(-30, 6);
        labels.Find("FacingTheCamera")!.Position = Flight.Ground(20, -25);
        labels.GetInChildren<Pin>()!.Point = Flight.Ground(35, 10);
    }
}
