namespace Quenvell.Screens;

/// <summary>All types of stars and remnants side by side.</summary>
internal sealed class StarsShowcase(Stage stage, SpaceScenery space, StarLooks looks) : IInitializable, IDrawSource
{
    public void Initialize() => stage.ShowRows(this);

    public void Draw(Frame frame)
    {
        space.Sky.Draw(frame, 0.55f);
        foreach (var (column, type) in looks.Stars.Keys.Index()) space.Stars.Draw(frame, type, Ground.At((column - 2) * 125, 0), 26);
    }
}
