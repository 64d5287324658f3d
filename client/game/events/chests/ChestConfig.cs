using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>A bundle of rewards that a player opens for a price, or fills together with others.</summary>
/// <param name="SubType">The event that the chest belongs to.</param>
/// <param name="Size">Decides how it looks.</param>
/// <param name="IsIterable">It can be won again once all other grand prizes are.</param>
public sealed record ChestConfig(
    string Id, string Name, string Description, ChestType Type, string SubType, int Size, bool IsIterable)
{
    public ChestConfig(ChestVO vo)
        : this(vo.id, vo.name, vo.description, ChestType.GetChestType(vo.type), vo.subType, vo.size, vo.iterable)
    {
    }
}
