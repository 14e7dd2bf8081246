namespace Quenvell.UI;

/// <summary>Lets the player press this part of a sign to fly to the place that the sign describes.</summary>
public sealed class SignFlight : WidgetComponent<Button>
{
    [Service] private readonly FlightWithRoom _flight = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly GameInputModel _input = null!;

    private Vector3? _place;
    private bool _needsRoom;
    private Func<bool>? _otherWay;

    /// <param name="sign">All parts of this sign lead to the place.</param>
    /// <param name="needsRoom">Whether the player needs free storage there, because they fly there to take something.</param>
    /// <param name="otherWay">Called at a press. Returns whether it takes the player there, so that no flight begins here.</param>
    public static void Lead(SceneObject sign, Vector3 place, bool needsRoom = false, Func<bool>? otherWay = null)
    {
        foreach (var part in sign.GetAllInChildren<SignFlight>())
        {
            part._place = place;
            part._needsRoom = needsRoom;
            part._otherWay = otherWay;
        }
    }

    protected override void Created() => Widget.Clicked += Fly;

    private void Fly()
    {
        if (_place is not { } place || _input.IsBlocked || _otherWay?.Invoke() == true) return;
        if (_needsRoom) _flight.Begin(place);
        else _camera.InvokeFly(place);
    }
}
