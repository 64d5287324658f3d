using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The total payback (progress points) that the player has collected in the event.</summary>
public sealed class TotalPaybackEventProperty(TotalPaybackEventPropertyVO vo) : ISeasonalEventProperty
{
    public int TotalPayback => vo.totalPayback;

    public override string ToString() => $"TotalPayback: {TotalPayback}";
}

/// <summary>The payback (progress points) that the player received last.</summary>
public sealed class LastCollectedPaybackCurrencyEventProperty(LastCollectedPaybackCurrencyVO vo) : ISeasonalEventProperty
{
    public int LastPayback => vo.lastPayback;
}

/// <summary>The chest with the next iterable prize. Iterable prizes repeat after the player has won all other prizes.</summary>
public sealed class CurrentIterableChestIdProperty(CurrentIterableChestIdVO vo) : ISeasonalEventProperty
{
    public string ChestId => vo.chestId;

    public override string ToString() => $"ChestId: {ChestId}";
}
