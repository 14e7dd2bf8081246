namespace Quenvell.Game;

/// <summary>A view of the space layer.</summary>
public interface ISpaceController
{
    SpaceViewTypeEnum SpaceViewType { get; }

    /// <summary>It is shown.</summary>
    bool IsActive { get; }

    /// <summary>The view is about to be shown for this record; the one before it may still be there.</summary>
    void Activate(string guid);

    void Show(string guid, Vector2Int tilePosition);

    /// <summary>The player has come to another tile.</summary>
    void Update(Vector2Int tilePosition);

    void Hide();

    /// <summary>The player leaves the space layer.</summary>
    void Reset();
}
