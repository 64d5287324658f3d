namespace Tessary.Client.Game.Events.Merge;

[Unbuilt]
public interface IMergeablesConfigDataProvider
{
    /// <summary>Null while no event runs.</summary>
    IMergeableConfig? GetMergeableConfigById(string id);
}
