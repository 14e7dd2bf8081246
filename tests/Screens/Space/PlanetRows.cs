namespace Quenvell.Screens;

internal static class PlanetRows
{
    /// <summary>Shows rows of planets in one picture, all at the same distance.</summary>
    public static void ShowRows(this Stage stage, IDrawSource planets)
    {
        var camera = new Camera { FieldOfView = 30 };
        stage.Add(camera);
        stage.Add(planets);
        stage.Look = Looks.SolarSystem;
        new CameraRig(camera) { Distance = 700, Pitch = 47 }.Jump();
    }
}
