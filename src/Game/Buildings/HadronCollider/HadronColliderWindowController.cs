namespace Quenvell.UI;

/// <summary>
/// The window of the collider and of the mixer, where the player chooses the work. It opens at the product that the player needs, otherwise at something useful
/// that they can make, otherwise at the latest work.
/// </summary>
public sealed class HadronColliderWindowController : SceneComponent, IOpenedBy<ParticleColliderWindowSignal>
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Widget _collider = null!;
    [Content] private readonly Widget _mixer = null!;
    [Content] private readonly Workbench _workbench = null!;

    [Service] private readonly Machines _machines = null!;
    [Service] private readonly MachineLessons _lessons = null!;
    [Service] private readonly WantedProduct _wanted = null!;
    [Service] private readonly UsefulWork _useful = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private BlueprintMachine _machine = null!;
    private BlueprintSO[] _blueprints = [];

    public void Open(ParticleColliderWindowSignal signal)
    {
        _machine = _machines[signal.Hadron ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure];
        _title.Text = signal.Hadron ? "Particle Collider" : "DirizoZud";
        _note.Text = signal.Hadron ? "Your particle collider smashes light nuclei until they stick" : "Pours elements together until they get along";
        _collider.Active = signal.Hadron;
        _mixer.Active = !signal.Hadron;
    }

    protected override void Created()
    {
        _machine = _machines[StructureTypeEnum.HadronColliderStructure];
        _workbench.Chosen = Start;
    }

    protected override void Enabled()
    {
        _blueprints = [.. _machine.Choice];
        var first = _useful.FindFor(_machine)?.Type ?? _machine.LastBlueprint;
        var portions = first == _machine.LastBlueprint ? _machine.LastMultiplier : 1;
        _workbench.Show(_blueprints, Array.FindIndex(_blueprints, blueprint => blueprint.Type == first), portions, _wanted.Find());
        _lessons.Begin(_machine.Structure, _blueprints.Length > 0);
    }

    protected override void Disabled()
    {
        if (_blueprints.ElementAtOrDefault(_workbench.Focus) is { } blueprint) _machine.Remember(blueprint);
        _lessons.End();
    }

    private void Start(BlueprintSO blueprint, int portions)
    {
        if (_machine.TryStart(blueprint, portions)) _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.HadronColliderWindow));
    }
}
