namespace Quenvell.Game;

/// <summary>Asks the network once whether it is there.</summary>
public interface IConnectivityProbe
{
    Task<bool> Ask();
}
