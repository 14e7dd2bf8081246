namespace Quenvell.UI;

/// <summary>
/// Implemented by components of a window that need the data of its signal. Called before the window is shown, and also if it is already open.
/// </summary>
public interface IOpenedBy<in TSignal> where TSignal : WindowSignal
{
    void Open(TSignal signal);
}
