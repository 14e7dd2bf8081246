/*
 * Turns the shared colours into vectors once, when the class is first used. A change here reaches
 * the gate and the pilot only after they are baked again, since their colours come from these
 * fields.
 */
using System.Numerics;

namespace Corvamere.Bake;

/// <summary>The few colours that everything built by people is made of.</summary>
internal static class Paints
{
    public static readonly Vector3 White = Shapes.Paint(0xF3F1FF);
    public static readonly Vector3 Violet = Shapes.Paint(0x6A4DFF);
    public static readonly Vector3 Orange = Shapes.Paint(0xFF9A3D);
    public static readonly Vector3 Amber = Shapes.Paint(0xFFB44D);
    public static readonly Vector3 Dark = Shapes.Paint(0x2A2654);
    public static readonly Vector3 Steel = Shapes.Paint(0x5A5896);
    public static readonly Vector3 Cyan = Shapes.Paint(0x46E6FF);
    public static readonly Vector3 Pink = Shapes.Paint(0xFF4FB0);
}
