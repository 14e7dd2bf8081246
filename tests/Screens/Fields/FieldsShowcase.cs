/*
 * Draws three rows of five fields on the ground, seen by a camera that is set up once. Each column
 * is one state and each row one kind of field, and At turns both into a place.
 */
namespace Quenvell.Screens;

/// <summary>Arranges the states of fields in rows: gravity fields, gluon fields, and gluon fields of atoms.</summary>
internal sealed class FieldsShowcase(Stage stage, GroundPainter ground, GravityFieldPainter gravity, MagneticFieldPainter gluons) : IInitializable, IDrawSource
{
    private const float Gap = 45, Radius = 16;

    private static readonly FieldLook[] GravityStates = [new(Fill: 0, Clock: 0.3f), new(Fill: 0, Clock: 0.8f), new(Fill: 0.4f), new(Fill: 1), new(Fill: 1, Boost: 1)];
    private static readonly FieldLook[] GluonStates =
        [new(Fill: 0), new(Fill: 0.6f), new(Fill: 1, Clock: 0.3f, Work: 1), new(Fill: 1, Clock: 0.8f, Work: 1), new(Fill: 1)];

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
        // One index runs through both arrays, so they must have the same length.
        for (var i = 0; i < GravityStates.Length; i++)
        {
            gravity.Draw(frame, At(i, 0), Radius, GravityStates[i], i / 5f);
            gluons.Draw(frame, LayerTypeEnum.QGP, At(i, 1), Radius, GluonStates[i], i / 5f);
            gluons.Draw(frame, LayerTypeEnum.Atom, At(i, 2), Radius, GluonStates[i], i / 5f);
        }
    }

    /// <summary>
    /// Column 2 in row 1 is the middle. Column 0 in row 0 lies 108 to the left and 63 up.
    /// </summary>
    private static Vector3 At(int column, int row) => Ground.At((column - 2) * Gap * 1.2f, (1 - row) * Gap * 1.4f);
}
