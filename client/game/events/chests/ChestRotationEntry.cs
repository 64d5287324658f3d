using Tessary.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>A chest that an event offers just now.</summary>
public sealed record ChestRotationEntry(string ChestId, string EventSubType, int SlotOrder)
{
    public ChestRotationEntry(ChestRotationVO vo) : this(vo.chestId, vo.eventSubType, vo.slotOrder)
    {
    }
}
