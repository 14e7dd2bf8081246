namespace Corvamere.Utils;

/// <summary>The kinds of device that the interface is laid out for.</summary>
public enum DeviceType
{
    Tablet = 0,
    Phone = 1,
}
