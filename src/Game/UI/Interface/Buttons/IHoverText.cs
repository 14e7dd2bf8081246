namespace Quenvell.UI;

/// <summary>A component that says something about its widget while the pointer rests there.</summary>
public interface IHoverText
{
    string TellHovered();
}
