namespace Quenvell.Screens;

/// <summary>Arranges the forms in columns. The rows are a recovering and a full gravity field, then a hungry, a working and a finished gluon field.</summary>
internal sealed class FieldsShowcase(Stage stage, GroundPainter ground, GravityFieldPainter gravity, MagneticFieldPainter gluons) : IInitializable, IDrawSource
{
    private const int Forms = 5;
    private const float Gap = 34, Radius = 13;

    private static readonly FieldLook[] GravityStates = [new(Fill: 0, Clock: 0.6f), new(Fill: 1, Clock: 1)];
    private static readonly FieldLook[] GluonStates = [new(Fill: 0.4f, Clock: 1), new(Fill: 1, Clock: 0.6f, Activity: 1), new(Fill: 1, Clock: 1)];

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
        }
    }

    private static Vector3 At(int column, int row) => Ground.At((column - Forms / 2) * Gap * 1.3f, (2 - row) * Gap);
}
