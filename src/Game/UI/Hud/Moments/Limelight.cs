/*
 * Accepts a lifetime without acting on it, so the analyzer rules about unused parameters are
 * silenced.
 */
#pragma warning disable CA1822, RCS1163, IDE0060
namespace Quenvell.UI;

public sealed class Limelight
{
    public void Take(Lifetime moment) { }
}
