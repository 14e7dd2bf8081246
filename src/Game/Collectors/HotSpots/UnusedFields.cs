namespace Quenvell.Game;

/// <summary>Removes far fields without anything of the player from the saved game, once at each start.</summary>
public sealed class UnusedFields(GenericFieldsManager fields, GravitonManager gravitons) : IInitializable
{
    public void Initialize() => fields.ForgetUnused(gravitons.GravitonDataList.Select(static graviton => graviton.ParentUID).ToHashSet());
}
