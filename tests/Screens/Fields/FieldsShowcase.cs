namespace Quenvell.Screens;

/// <summary>
/// Arranges the forms in columns. The rows are gravity fields, from an empty to a full one, and then gluon fields, of which the last one has atoms.
/// </summary>
internal sealed class FieldsShowcase(Stage stage, GroundPainter ground, GravityFieldPainter gravity, MagneticFieldPainter gluons) : IInitializable, IDrawSource
{
    private const int Forms = 5;
    private const float Gap = 25, Radius = 10;

    private static readonly FieldLook[] GravityStates = [new(Fill: 0, Clock: 0.3f), new(Fill: 0, Clock: 0.8f), new(Fill: 1, Clock: 1)];
    private static readonly FieldLook[] GluonStates =
    [
        new(Fill: 0, Clock: 0), new(Fill: 0.4f, Clock: 1),
        new(Fill: 1, Clock: 0.3f, Activity: 1), new(Fill: 1, Clock: 0.8f, Activity: 1), new(Fill: 1, Clock: 1),
    ];

    public void Initialize()
    {
        var camera = new Camera();
        stage.Add(camera);
        stage.Add(this);
        new CameraRig(camera) { Distance = 400 }.Jump();
    }

    public void Draw(Frame frame)
    {
        ground.Draw(frame, []);
        for (var column = 0; column < Forms; column++)
        {
            var form = (column + 0.5f) / Forms;
            for (var row = 0; row < GravityStates.Length; row++) gravity.Draw(frame, At(column, row), Radius, GravityStates[row], form);
            for (var row = 0; row < GluonStates.Length; row++)
                gluons.Draw(frame, LayerTypeEnum.QGP, At(column, GravityStates.Length + row), Radius, GluonStates[row], form);
            gluons.Draw(frame, LayerTypeEnum.Atom, At(column, GravityStates.Length + GluonStates.Length), Radius, GluonStates[^1], form);
        }
    }

    private static Vector3 At(int column, int row) => Ground.At((column - Forms / 2) * Gap * 1.6f, (4.3f - row) * Gap);
}
