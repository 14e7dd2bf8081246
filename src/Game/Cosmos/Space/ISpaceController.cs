namespace Quenvell.Game;

/// <summary>A view of the space layer.</summary>
public interface ISpaceController
{
    SpaceViewTypeEnum SpaceViewType { get; }

    bool IsActive { get; }

    /// <summary>Called before the view is shown for this record. The previous view may still be visible.</summary>
    void Activate(string guid);

    void Show(string guid, Vector2Int tilePosition);

    /// <summary>Called when the player has come to another tile.</summary>
    void Update(Vector2Int tilePosition);

    void Hide();

    /// <summary>Called when the player leaves the space layer.</summary>
    void Reset();
}
