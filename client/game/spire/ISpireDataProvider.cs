namespace Tessary.Client.Game.Spire;

[Unbuilt]
public interface ISpireDataProvider
{
    bool HasEncounterData();

    /// <summary>Names the pictures and the layout of the current level.</summary>
    string GetAssetId();

    /// <summary>The point that the player is at, if any.</summary>
    ISpireMapPoint? GetActiveSpirePoint();

    ISpireMapPointConfig? GetSpireMapPointConfig(int id);
}
