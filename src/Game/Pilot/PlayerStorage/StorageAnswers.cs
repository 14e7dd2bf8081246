/*
 * Extends PlayerStorageManager with constant answers, except for IsNearlyFull, which reads
 * FreeSpace.
 */
#pragma warning disable CA1822, RCS1163, IDE0060
namespace Quenvell.Game;

// Fixed answers, until nobody asks any more.
internal static class StorageAnswers
{
    extension(PlayerStorageManager storage)
    {
        public bool IsWorthFilling => false;

        public bool IsNearlyFull => storage.FreeSpace == 0;

        // Because of this 0, PlayerMeans.CountOnceHome equals Count.
        public double GainAtHome(ResourceTypeEnum resource) => 0;
    }
}
