namespace Quenvell.Game;

/// <summary>Checks once whether the network is available.</summary>
public interface IConnectivityProbe
{
    Task<bool> Ask();
}
