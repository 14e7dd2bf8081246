namespace Quenvell.Screens;

/// <summary>Each row shows one type of star, each column one of its colours.</summary>
internal sealed class StarsShowcase(Stage stage, SpaceScenery space, StarLooks looks) : IInitializable, IDrawSource
{
    private const float Radius = 26;

    public void Initialize() => stage.ShowRows(this);

    public void Draw(Frame frame)
    {
        space.Sky.Draw(frame, 0.55f);
        foreach (var (row, (type, look)) in looks.Stars.Index())
        {
            for (var column = 0; column < look.Tints.Length; column++)
                space.Stars.Draw(frame, type, Ground.At((column - 2) * 125, 190 - row * 105), Radius / look.Tints[column].Size, home: FindHome(look, column));
        }
    }

    /// <summary>Returns a place where stars of this type have the colour.</summary>
    private static Vector3 FindHome(StarLook look, int tint)
    {
        var home = Vector3.Zero;
        while (look.TintAt(home) != look.Tints[tint]) home.X++;
        return home;
    }
}
