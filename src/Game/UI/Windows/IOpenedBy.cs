namespace Quenvell.UI;

/// <summary>A component of a window that needs what the signal carries. It gets it before the window is shown, and again if that is open already.</summary>
public interface IOpenedBy<in TSignal> where TSignal : WindowSignal
{
    void Open(TSignal signal);
}
