namespace Quenvell.Screens;

/// <summary>Arranges the forms in columns. The rows are a recovering and a full gravity field, then a hungry, a working and a finished gluon field.</summary>
internal sealed class FieldsShowcase(Stage stage, GroundPainter ground, GravityFieldPainter gravity, MagneticFieldPainter gluons) : IInitializable, IDrawSource
{
    private const int Forms = 5;
    private const float Gap = 34, Radius = 13;

    private static readonly Vector4[] GravityStates = [new(0, 0.6f, 0, 0), new(1, 1, 0, 0)];
    private static readonly Vector4[] GluonStates = [new(0.4f, 1, 0, 0), new(1, 0.6f, 1, 0), new(1, 1, 0, 0)];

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
