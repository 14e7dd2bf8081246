/*
 * Keeps a filled share for each site id, which Updated moves towards the paid share and Draw hands
 * to the painter. Finished sites are skipped in both.
 */
namespace Quenvell.Game;

/// <summary>Shows the star sites of a sector. Each is filled as far as it is paid.</summary>
public sealed class StarSitesView : DrawnComponent
{
    /// <summary>Change of the filled part per second.</summary>
    private const float FillingSpeed = 2;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly SolarSystemSitePainter _painter = null!;
    [Service] private readonly GameTime _time = null!;

    /// <summary>The filled part of each site, from 0 to 1.</summary>
    private readonly Dictionary<string, float> _shown = [];

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is null) return;
        foreach (var site in _sector.Stars)
        {
            // The margin of two radii keeps a site drawn while its centre is just outside the
            // picture.
            if (site.IsFinished || !frame.View.Sees(site.WorldPosition, 2 * SolarSystemSitePainter.Radius)) continue;
            _painter.Draw(frame, site.StructureType, site.WorldPosition, _shown.GetValueOrDefault(site.UID));
        }
    }

    protected override void Updated()
    {
        if (!_sector.IsActive) return;
        var multiplier = 0;
        foreach (var site in _sector.Stars)
        {
            if (site.IsFinished) continue;
            // Zero marks the multiplier as not yet counted, so it is only worked out once an
            // unfinished site turns up.
            if (multiplier == 0) multiplier = _sites.CostMultiplier;
            // A built site counts as full, because its own star can raise the multiplier and would
            // lower the share again.
            var paid = site.IsBuilt ? 1 : PartPaid(site, multiplier);
            // A site seen for the first time starts at its paid share instead of filling up from
            // 0.
            _shown[site.UID] = _shown.GetValueOrDefault(site.UID, paid).Toward(paid, FillingSpeed * _time.Delta);
        }
    }

    /// <summary>
    /// Sums all resources: costs of 100 and 50 at multiplier 2 make 300, so 60 and 30 paid give
    /// 0.3.
    /// </summary>
    private float PartPaid(StructureData site, int multiplier)
    {
        var (paid, price) = (0, 0);
        foreach (var (resource, amount) in _structures.GetStructureResources(site.StructureType))
        {
            paid += site.Resources.GetValueOrDefault(resource);
            price += amount * multiplier;
        }

        return Math.Clamp((float)paid / price, 0, 1);
    }
}
