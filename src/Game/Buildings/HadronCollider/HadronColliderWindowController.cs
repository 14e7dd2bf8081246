/*
 * Serves two machines with one workbench. Open picks the machine from the signal and sets the
 * texts that go with it, Enabled fills the workbench from that machine, and Disabled stores the
 * blueprint in the middle. All of them share _machine, so Open has to run before Enabled for the
 * right blueprints to appear.
 */
namespace Quenvell.UI;

/// <summary>The window of the collider and of the mixer, where the player chooses the work. It opens at the blueprint that was chosen last.</summary>
public sealed class HadronColliderWindowController : SceneComponent, IOpenedBy<ParticleColliderWindowSignal>
{
    /// <summary>With fewer blueprints, the cards are repeated.</summary>
    private const int LeastCards = 5;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Widget _collider = null!;
    [Content] private readonly Widget _mixer = null!;
    [Content] private readonly CompendiumLink _compendiumLink = null!;
    [Content] private readonly Workbench _workbench = null!;

    [Service] private readonly Machines _machines = null!;
    [Service] private readonly MachineLessons _lessons = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private BlueprintMachine _machine = null!;

    public void Open(ParticleColliderWindowSignal signal)
    {
        _machine = _machines[signal.Hadron ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure];
        _title.Text = signal.Hadron ? "Particle Collider" : "DirizoZud";
        _note.Text = signal.Hadron ? "Smashes light nuclei until they stick" : "Pours elements together until they get along";
        _collider.Active = signal.Hadron;
        _mixer.Active = !signal.Hadron;
        _compendiumLink.Turn(signal.Hadron ? CompendiumTypeEnum.HadronCollider : CompendiumTypeEnum.Miller);
    }

    protected override void Created()
    {
        // Gives Enabled and Disabled a machine to work with even if no signal has chosen one yet.
        _machine = _machines[StructureTypeEnum.HadronColliderStructure];
        _workbench.Chosen = Start;
    }

    protected override void Enabled()
    {
        var blueprints = _machine.Choice.ToList();
        // A copy, so that the loop below can append blueprints without changing the list it reads
        // from. Two blueprints grow to 4 and then 6 cards. With none the loop is skipped, as it
        // could never reach the minimum.
        var cards = blueprints.ToList();
        while (cards.Count is > 0 and < LeastCards) cards.AddRange(blueprints);
        // Searches the list without repeats; if the last blueprint isn't among them, null is
        // passed.
        _workbench.Show(cards, blueprints.Find(blueprint => blueprint.Type == _machine.LastBlueprint));
        _lessons.Begin(_machine.Structure, blueprints.Count > 0);
    }

    protected override void Disabled()
    {
        // Remembers the blueprint in the middle even if no work was started with it. An empty
        // workbench has none, and the earlier memory stays.
        if (_workbench.InMiddle is { } blueprint) _machine.Remember(blueprint);
    }

    private void Start(BlueprintSO blueprint, int portions)
    {
        // The window stays open if the machine refuses the work, so the player can choose again.
        if (_machine.TryStart(blueprint, portions)) _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.HadronColliderWindow));
    }
}
