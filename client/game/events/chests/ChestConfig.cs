using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

/// <param name="SubType">The event that the chest belongs to.</param>
public sealed record ChestConfig(
    string Id, string Name, string Description, string Type, string SubType, int Size, bool IsIterable)
{
    public ChestConfig(ChestVO vo) : this(vo.id, vo.name, vo.description, vo.type, vo.subType, vo.size, vo.iterable)
    {
    }
}
