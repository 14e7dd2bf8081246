namespace Quenvell.Screens;

/// <summary>Puts the labels around the start of the flight, and shows the portal in a picture of its own.</summary>
internal sealed class WorldLabelsShowcase(RunningGame game, Templates templates, Scenes scenes, Stage stage, Waits waits) : IInitializable
{
    public void Initialize()
    {
        waits.Start(() => game.Open());
        var labels = templates.Create("Screens/Interface/WorldLabels.xml", scenes.Root);
        labels.Find("OnTheGround")!.Position = Ground.At(-30, 6);
        labels.Find("FacingTheCamera")!.Position = Ground.At(20, -25);
        labels.GetInChildren<Pin>()!.Point = Ground.At(35, 10);

        var picture = new RenderTexture(568, 368);
        var camera = new Camera { Target = picture };
        stage.Add(camera);
        new CameraRig(camera).Jump();
        labels.Find<Image>("Map").Sprite = new TextureSprite(picture) { Radius = 14 };
    }
}
