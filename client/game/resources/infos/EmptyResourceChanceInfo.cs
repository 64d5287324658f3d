namespace Tessary.Client.Game.Resources.Infos;

/// <summary>A placeholder for a possible reward that cannot be shown.</summary>
public sealed class EmptyResourceChanceInfo() : ResourceInfo(null, "", "", Color.Black), IResourceChanceInfo
{
    public int GetProbability() => 1;
}
