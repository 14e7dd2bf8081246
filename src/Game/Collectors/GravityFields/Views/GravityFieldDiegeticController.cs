/*
 * Refresh switches between the particle count and the respawn timer, and between a ready tachyon
 * and its timer. Follow does the part that is needed only when another field is shown: it picks
 * the icon and ties both timers to the field. The tachyon state of the previous refresh is
 * remembered, so that its disappearance can be shown as a burst.
 */
namespace Quenvell.UI;

/// <summary>Shows how many particles a gravity field holds or when new ones come, and the same for its tachyon.</summary>
public sealed class GravityFieldDiegeticController : FieldDiegetic
{
    [Content] private readonly Image _imageIcon = null!;
    [Content] private readonly NumberText _diegeticResourceText = null!;
    [Content] private readonly TimerText _diegeticTextTime = null!;
    [Content] private readonly Label _newText = null!;
    [Content] private readonly Widget _tachyon = null!;
    [Content] private readonly Image _tachyonGO = null!;
    [Content] private readonly Label _tachyonNote = null!;
    [Content] private readonly Image _tachyonGOInactive = null!;
    [Content] private readonly TimerText _tachyonText = null!;

    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private HotSpotData? _shown;
    private bool _hadTachyon;

    protected override void Refresh(HotSpotData hotSpot)
    {
        // Has to come first, because it also resets _hadTachyon. Otherwise a change from a field
        // with a tachyon to one without would look like a collected tachyon. Since _shown starts
        // as null, the first refresh passes here too.
        if (_shown != hotSpot) Follow(hotSpot);
        var isEmpty = hotSpot.ParticlesRemainToCollect < 1;
        _imageIcon.Active = _diegeticResourceText.Object.Active = !isEmpty;
        _diegeticTextTime.Object.Active = isEmpty;
        _diegeticResourceText.Show(hotSpot.ParticlesRemainToCollect);
        _newText.Text = isEmpty ? "Next Spawn" : "Collect";

        _tachyon.Active = hotSpot.TachyonSpawnLevel > 0;
        _tachyonGO.Active = _tachyonNote.Active = hotSpot.IsTachyonSpawned;
        _tachyonGOInactive.Active = _tachyonText.Object.Active = !hotSpot.IsTachyonSpawned;
        // True just once per tachyon, when the flag has gone from set to cleared since the last
        // refresh, as GravityFieldTachyons does when it pays one out.
        if (_hadTachyon && !hotSpot.IsTachyonSpawned)
            _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.TachyonBurst, OriginWorld = Object, Target = UITypeEnum.TachyonCounter });
        _hadTachyon = hotSpot.IsTachyonSpawned;
    }

    private void Follow(HotSpotData hotSpot)
    {
        _shown = hotSpot;
        _hadTachyon = hotSpot.IsTachyonSpawned;
        // Chosen only when the field changes. Every layer but Atom shows a quark.
        _imageIcon.Sprite = _assets.GetIcon(_views.CurrentLayerType == LayerTypeEnum.Atom ? ResourceTypeEnum.Electron : ResourceTypeEnum.Quark);
        // The ID and kind must match those that GravityFieldsManager registers, or the text would
        // follow no timer of this field.
        _diegeticTextTime.Show(hotSpot.OwnerUID, CompletedActionTypeEnum.GravityFieldRespawnParticles);
        _tachyonText.Show(hotSpot.OwnerUID, CompletedActionTypeEnum.TachyonSpawn);
    }
}
