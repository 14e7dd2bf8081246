/*
 * Draws the black holes and remnants of the shown sector from the save in every frame, then the
 * debris. Growth is not stored here: the signal after an upgrade starts _growing, and Draw blends
 * from the previous state's scale to the saved one. Updated separately moves the hum to the black
 * hole that the player is near.
 */
namespace Quenvell.Game;

/// <summary>Shows the black holes and other star remnants of a sector, and animates the growth of a black hole.</summary>
public sealed class BlackHolesView : DrawnComponent
{
    /// <summary>Additional brightness in the middle of the growth.</summary>
    private const float Flare = 0.7f;

    /// <summary>Distance to which a remnant shines, in its radii.</summary>
    private const float Shine = 12;

    /// <summary>
    /// Both arrays are indexed by the number of the state. Draw also reads the scale one entry
    /// lower, so entry 0 serves as the start for BlackHole, and a new state needs an entry in each
    /// array.
    /// </summary>
    private static readonly float[] Scales = [1.5f, 1.5f, 2.66f, 3.8f];
    private static readonly float[] SecondsToGrow = [1, 1, 4, 3];

    private static readonly Dictionary<StructureTypeEnum, float> RemnantRadii = new()
    {
        [StructureTypeEnum.WhiteDwarf] = 46,
        [StructureTypeEnum.NeutronStar] = 30,
    };

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly BlackHoleManager _blackHoles = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly BlackHolePainter _painter = null!;
    [Service] private readonly StarPainter _remnants = null!;
    [Service] private readonly DustCloudDebris _debris = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Newcomer _growing = null!;
    private AudioSource _hum = null!;
    /// <summary>
    /// The UID of the black hole whose hum was started last, or null for silence.
    /// </summary>
    private string? _heard;

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is not { } sector) return;
        foreach (var blackHole in _blackHoles.GetDataFromSave())
        {
            if (blackHole.ParentUID == sector) Draw(frame, blackHole);
        }

        foreach (var star in _stars.GetDataFromSave())
        {
            if (star.ParentUID != sector || !RemnantRadii.TryGetValue(star.SupernovaRemnantType, out var radius)) continue;
            // Tests the reach of the shine and not just the body: a white dwarf of radius 46 is
            // drawn while anything within 552 of it is in view.
            if (frame.View.Sees(star.StarPosition, Shine * radius)) _remnants.Draw(frame, star.SupernovaRemnantType, star.StarPosition, radius);
        }

        _debris.Draw(frame);
    }

    protected override void Created()
    {
        base.Created();
        _growing = new Newcomer(_time);
        _hum = Object.Get<AudioSource>()!;
        // The new state is already saved when this signal comes, so the animation runs towards the
        // saved state.
        _signalBus.Subscribe<UpgradeBlackHoleStateAfterUpgrade>(signal => _growing.Begin(signal.UID), Object.Lifetime);
    }

    /// <summary>Plays the hum of the black hole whose area the player is in.</summary>
    protected override void Updated()
    {
        // GetCurrentBlackHole also finds one inside a solar system, so the hum depends on the
        // sector being active too.
        var near = _sector.IsActive ? _blackHoles.GetCurrentBlackHole() : null;
        // Without this the hum would start again in every update. Two nulls are equal as well, so
        // silence also ends here.
        if (near?.UID == _heard) return;
        _heard = near?.UID;
        _hum.Stop();
        if (near is null) return;
        Object.WorldPosition = near.WorldPosition;
        _hum.Play();
    }

    private void Draw(Frame frame, BlackHoleData blackHole)
    {
        var state = (int)blackHole.BlackHoleState;
        var grown = _growing.PartOf(blackHole.UID, SecondsToGrow[state]);
        // For a black hole that becomes supermassive, the scale goes from 1.5 to 2.66 over 4
        // seconds and is 2.08 halfway. The sine below adds no brightness at either end and the
        // full 0.7 in the middle.
        var scale = float.Lerp(Scales[state - 1], Scales[state], grown);
        if (frame.View.Sees(blackHole.WorldPosition, 6 * scale * BlackHolePainter.Radius))
            _painter.Draw(frame, blackHole.WorldPosition, scale, Flare * MathF.Sin(grown * MathF.PI));
    }
}
