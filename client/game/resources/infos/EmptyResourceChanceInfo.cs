namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Stands for a chance whose reward cannot be shown.</summary>
public sealed class EmptyResourceChanceInfo() : ResourceInfo(null, "", "", Color.Black), IResourceChanceInfo
{
    public int GetProbability() => 1;
}
