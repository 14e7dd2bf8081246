namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the numbers on the cells of the floor.</summary>
public sealed class CellNumbers : SceneComponent
{
    /// <summary>Smallest size of a growing cell at which its number is shown.</summary>
    private const float GrownSize = 0.7f;

    /// <summary>Distance to the pilot below which a number is hidden, since the pilot's body would cover a part of it.</summary>
    private const float UnderPilot = 2;

    [Service] private readonly MemoryGameStateModel _model = null!;
    [Service] private readonly PlayerCharacterMonoMemoryGameController _character = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly List<(SceneObject Canvas, Label Text)> _texts = [];

    protected override void LateUpdated()
    {
        var used = 0;
        foreach (var cell in _model.Cells)
        {
            if (cell.Text.Length == 0 || cell.IsBroken) continue;
            if (used == _texts.Count) _texts.Add(MakeText());
            var (canvas, text) = _texts[used++];
            canvas.Active = true;
            var look = CellLook.At(cell, _time.Elapsed);
            canvas.Jump(look.Place + new Vector3(0, 0.1f, 0));
            text.Text = cell.Text;
            text.Alpha = look.Size < GrownSize || Vector3.Distance(cell.Position, _character.CharacterPosition) < UnderPilot ? 0 : 1;
        }

        for (var i = used; i < _texts.Count; i++) _texts[i].Canvas.Active = false;
    }

    private (SceneObject, Label) MakeText()
    {
        var canvas = _templates.Create("MemoryGame/CellText.xml", Object);
        canvas.Layer = Object.Layer;
        return (canvas, canvas.Find<Label>("Text"));
    }
}
