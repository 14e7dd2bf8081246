/*
 * Flies a camera rig and the pilot past a small map of starburst regions, starting anew from the
 * position in each name. Initialize builds the rig and the regions and has to run before Show and
 * Tick, which use the rig. Show places the rig's target and the pilot, and Tick moves both on at
 * the same speed.
 */
using System.Globalization;

namespace Quenvell.Screens;

/// <summary>The names are positions: the distance to the right of the black hole and above it.</summary>
internal sealed class WaysideShowcase(
    Stage stage, SpaceScenery space, WaysidePainter wayside, StarburstRegionMediator regions)
    : IInitializable, ITickable, IDrawSource, IScreenSeries
{
    private const float Speed = 1100;

    private static readonly StructureTypeEnum[] Kinds =
    [
        StructureTypeEnum.StarburstRegionPopulationIII,
        StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler,
        StructureTypeEnum.StarburstRegionPopulationI,
    ];

    private readonly Camera _camera = new() { FieldOfView = 30 };
    private CameraRig _rig = null!;

    public IReadOnlyList<string> Names { get; } =
        ["0 2200", "0 3700", "0 5200", "4200 0", "-3000 0", "200 -2600", "0 -4600", "-4000 3000", "-3800 -3800"];

    public void Initialize()
    {
        stage.Add(_camera);
        stage.Add(this);
        stage.Look = Looks.Galaxy;
        _rig = new CameraRig(_camera) { Pitch = 50, Distance = 2000, HalfLife = 0 };
        space.Pilot.Scale = 10;
        // Regions already in the save would mix with the five placed here, one in the centre and
        // four at 7500 from it.
        regions.GetDataFromSave().Clear();
        var places = (Vector3[])[default, Ground.At(0, 7500), Ground.At(7500, 0), Ground.At(0, -7500), Ground.At(-7500, 0)];
        for (var i = 0; i < places.Length; i++)
        {
            // The three kinds repeat, so places 0 and 3 share one, and so do 1 and 4.
            regions.GetDataFromSave().Add(new()
            {
                WorldPosition = places[i],
                StructureType = Kinds[i % Kinds.Length],
                StarburstRegionState = StarburstRegionStateEnum.Small,
            });
        }
    }

    public void Show(string name)
    {
        var numbers = name.Split(' ');
        _rig.Target = Ground.At(float.Parse(numbers[0], CultureInfo.InvariantCulture), float.Parse(numbers[1], CultureInfo.InvariantCulture));
        _rig.Jump();
        // The jump also clears the trail, which would otherwise stretch from the previous position
        // to this one.
        space.Pilot.Jump(Pilot());
    }

    public void Tick()
    {
        _rig.Target += Ground.At(0, Speed) * GameTime.TickSeconds;
        _rig.Tick(GameTime.TickSeconds);
        space.Pilot.MoveTo(Pilot(), Ground.At(0, Speed));
    }

    public void Draw(Frame frame)
    {
        space.Sky.Draw(frame);
        wayside.Draw(frame, 1);
        space.Pilot.Draw(frame);
    }

    private Vector3 Pilot() => _rig.Target + new Vector3(0, 300, 0);
}
