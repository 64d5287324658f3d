namespace Tessary.Client.Game.Spire;

public interface ISpireLevelConfig
{
    /// <summary>Shared by the levels of one spire: the subtype of its event.</summary>
    string Id { get; }

    string MapId { get; }

    int Level { get; }

    string Name { get; }

    /// <summary>Names the pictures and the layout of the level.</summary>
    string AssetId { get; }
}
