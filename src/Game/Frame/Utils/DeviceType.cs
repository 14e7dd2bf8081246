namespace Corvamere.Utils;

/// <summary>The devices for which the interface has a layout.</summary>
public enum DeviceType
{
    Tablet = 0,
    Phone = 1,
}
