using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Production;

/// <param name="Time">In seconds.</param>
/// <param name="ResourceInfos">The costs.</param>
public sealed record QueueProductionSlotTooltipParameter(string Title, int Time, IResourceInfo[] ResourceInfos)
{
    public int? Amount { get; init; }
    public int Level { get; init; }
    public Sprite? Icon { get; init; }
    public bool IsBoosted { get; init; }
}
