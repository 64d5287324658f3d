using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

/// <param name="SubType">The event that the chest belongs to.</param>
/// <param name="Size">Decides how the chest looks.</param>
/// <param name="IsIterable">Whether the chest is a grand prize that the player can win repeatedly.</param>
public sealed record ChestConfig(
    string Id, string Name, string Description, ChestType Type, string SubType, int Size, bool IsIterable)
{
    public ChestConfig(ChestVO vo)
        : this(vo.id, vo.name, vo.description, ChestType.GetChestType(vo.type), vo.subType, vo.size, vo.iterable)
    {
    }
}
