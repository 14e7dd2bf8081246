namespace Quenvell.Screens;

/// <summary>Puts the labels around the place where the flight begins, and shows the portal in a picture of its own.</summary>
internal sealed class WorldLabelsShowcase(Templates templates, Scenes scenes, Stage stage) : IInitializable
{
    public void Initialize()
    {
        var labels = templates.Create("Screens/Interface/WorldLabels.xml", scenes.Root);
        labels.Find("OnTheGround")!.Position = Flight.Ground(-30, 6);
        labels.Find("FacingTheCamera")!.Position = Flight.Ground(20, -25);
        labels.GetInChildren<Pin>()!.Point = Flight.Ground(35, 10);

        var picture = new RenderTexture(568, 368);
        var camera = new Camera { Target = picture };
        stage.Add(camera);
        new CameraRig(camera) { Target = Flight.Ground(-34, 33) }.Jump();
        ((Image)labels.Find("Map")!).Sprite = new TextureSprite(picture) { Radius = 14 };
    }
}
