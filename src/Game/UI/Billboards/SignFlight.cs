namespace Quenvell.UI;

/// <summary>A press on this part of a sign lets the player fly to what the sign tells of.</summary>
public sealed class SignFlight : SceneComponent
{
    private CameraModel _camera = null!;
    private FlightWithRoom _flight = null!;
    private GameInputModel _input = null!;
    private Vector3? _place;
    private bool _needsRoom;

    public void Init(CameraModel camera, FlightWithRoom flight, GameInputModel input) => (_camera, _flight, _input) = (camera, flight, input);

    /// <param name="sign">All of it leads there.</param>
    /// <param name="place">Where he flies.</param>
    /// <param name="needsRoom">He comes to take something with him.</param>
    public static void Lead(SceneObject sign, Vector3 place, bool needsRoom = false)
    {
        foreach (var part in sign.GetAllInChildren<SignFlight>()) (part._place, part._needsRoom) = (place, needsRoom);
    }

    protected override void Created() => ((Button)Object).Clicked += Fly;

    private void Fly()
    {
        if (_place is not { } place || _input.IsBlocked) return;
        if (_needsRoom) _flight.Begin(place);
        else _camera.InvokeFly(place);
    }
}
